import { useSessionStore } from "../session/activeMeeting";
import { useUiStore } from "../stores/uiStore";

/** What the user may do in the meeting that the panel shows. */
export function useRole() {
  /** A past meeting is open: nothing in it can be changed. */
  const isHistory = useUiStore((state) => state.openedMeeting !== null);
  // Nobody knows before the backend has spoken.
  const isHost = useSessionStore(({ session }) => session.vcaState?.isHost ?? null);
  return {
    isHistory,
    isHost: isHost === true,
    /** The translation manager's rows are there; `mayEdit` tells whether they can be used. */
    isHostView: !isHistory && isHost !== false,
    mayEdit: !isHistory && isHost === true,
  };
}
