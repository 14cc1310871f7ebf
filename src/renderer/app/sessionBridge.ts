import i18next from "i18next";
import type { DesktopApi } from "../../common/bridges";
import { toast } from "../design-system";
import type { SessionBridge } from "../session/bridge";
import { useAuthStore } from "../stores/authStore";
import { useSupportedLanguagesStore } from "../stores/supportedLanguagesStore";
import { setCodeChallenge, updateCodeChallenge } from "../stores/uiStore";

/** How the meeting session reaches the main process and this page's dialogs. */
export function createSessionBridge(desktop: DesktopApi): SessionBridge {
  return {
    ...desktop,
    getSupportedLanguages: () => useSupportedLanguagesStore.getState().supportedLanguages,
    isSignedIn: () => useAuthStore.getState().orvel.signedIn,
    getSavedLanguage: desktop.getLanguagePreference,
    applyLanguage: desktop.settingsChangeLanguage,
    setDiduvOn: desktop.settingsSetDiduvEnabled,
    becomeHostRequest: desktop.settingsBecomeHost,
    setTranslationPaused: desktop.settingsSetTranslationPaused,

    showCodePopup: (type, token) => setCodeChallenge({ type, token: token ?? null, status: "idle", error: null }),
    closeCodePopup: () => setCodeChallenge(null),
    codePopupError: (error) => updateCodeChallenge({ status: "error", error }),
    codePopupSuccess: () => updateCodeChallenge({ status: "success", error: null }),
    showNotice: () => void toast.warning(i18next.t("notifications.becomeHostFailed")),

    recordMeeting(entry) {
      const { cid, id, targetLanguage } = entry;
      // The page keeps no text yet: the meeting is recorded without any.
      desktop.recordMeeting(entry, { version: 2, cid, id, targetLanguage, savedAt: Date.now(), messages: [] });
    },

    onReplayFrame: desktop.onReplayVcaMessage,
    startReplayFrames: desktop.replayReady,
    setReplayFramesPaused: desktop.replaySetPaused,
    stopReplayFrames: desktop.replayStop,
  };
}
