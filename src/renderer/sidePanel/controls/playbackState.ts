import { useTranslation } from "react-i18next";
import type { VcaState } from "../../protocol/conference";
import { useSessionStore } from "../../session/activeMeeting";
import { useAuthStore } from "../../stores/authStore";
import { useUiStore } from "../../stores/uiStore";
import { useLanguageSelector } from "../languages/useLanguageSelector";

/** Nothing is translated at the moment, whatever the reason. */
export function isTranslationStopped(vcaState: VcaState | null): boolean {
  return vcaState?.botStatus !== "connected" || vcaState.isTranslationPaused;
}

/** Whether the running meeting's target language can be heard. As long as nobody knows, it counts as if it could. */
export function useIsVoiced(): boolean {
  const { resolveVoicedLanguage } = useLanguageSelector();
  return resolveVoicedLanguage(useSessionStore(({ session }) => session.language)) !== null;
}

/** Where translated speech stands for the user. */
export function useDiduvPlaybackState() {
  const { t } = useTranslation();
  const { languageLabel } = useLanguageSelector();
  const { language, vcaState, diduvPlaybackAvailable, diduvEnabled } = useSessionStore(({ session }) => session);
  const isSignedIn = useAuthStore(({ orvel }) => orvel.signedIn);
  const isProving = useUiStore((state) => state.codeChallenge !== null);
  const isVoiced = useIsVoiced();
  const isStopped = isTranslationStopped(vcaState);

  function unavailableReason(): string | undefined {
    if (isStopped) return t("sidePanel.diduvUnavailableWhileStopped");
    if (!isSignedIn || isVoiced) return undefined;
    return t("sidePanel.diduvUnavailableForLanguage", { language: languageLabel(language) });
  }
  return {
    isStopped,
    active: isVoiced && isSignedIn && !isProving && diduvPlaybackAvailable && diduvEnabled,
    isDisabled: !isVoiced || !isSignedIn || isStopped,
    unavailableReason: unavailableReason(),
  };
}
