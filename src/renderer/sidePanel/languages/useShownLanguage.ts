import { useSessionStore } from "../../session/activeMeeting";
import { useUiStore } from "../../stores/uiStore";

/** The target language of the meeting on the screen, be it the running one or a past one. */
export function useShownLanguage(): string {
  const past = useUiStore((state) => state.openedMeeting?.targetLanguage);
  const running = useSessionStore(({ session }) => session.language);
  return past ?? running;
}
