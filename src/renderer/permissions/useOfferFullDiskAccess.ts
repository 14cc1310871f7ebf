import { useSessionStore } from "../session/activeMeeting";
import { useAuthStore } from "../stores/authStore";
import { useMacPermissions } from "./useMacPermissions";

/** Whether macOS would tell who the user is in Teams, if only they let it: then no code would be needed. */
export function useOfferFullDiskAccess(): boolean {
  const isTeams = useSessionStore(({ session }) => session.platform === "teams");
  const isKnown = useAuthStore(({ teams }) => Boolean(teams.userId));
  const { permissions } = useMacPermissions();
  return isTeams && !isKnown && permissions?.fullDiskAccess === "denied";
}
