import { useSessionStore } from "../../session/activeMeeting";
import { useRole } from "../role";
import { useCustomizations } from "./CustomizationsProvider";

/** The glossary in force where there can be only one. It is not always the one of the setting for it. */
export function useSingleGlossaryId(): string {
  const { view } = useCustomizations();
  const { isHost } = useRole();
  const echoed = useSessionStore(({ session }) => session.vcaState?.remoteGlossaryId);
  return (isHost ? view.glossaries.effectiveIds[0] : echoed) ?? "";
}
