/*
 * Hands the registry its hooks, then binds the settings channels to it. The handlers stay thin: a
 * key and value from settings:set are checked in applySetting.
 */
import { handleIpc, onIpc } from "../ipc";
import { getTranscriptPreferences } from "../prefs/transcript";
import {
  applyBecomeHost,
  applyResetTranscriptPrefs,
  applySetting,
  applyTranscriptPrefs,
  applyTranslationPaused,
  initSettings,
  type SettingsDeps,
  switchDiduvOffAfterFailure,
  takeVoiceStatus,
} from "./registry";

export function registerSettingsIpc(deps: SettingsDeps): void {
  // Comes before the handlers are bound, since the registry functions they call use the hooks
  // stored here.
  initSettings(deps);
  onIpc("settings:set", (_, key, value) => applySetting(key, value));
  onIpc("settings:voice-status", (_, playbackActive, diduvEnabled) => takeVoiceStatus(playbackActive, diduvEnabled));
  onIpc("settings:reset-transcript-prefs", () => void applyResetTranscriptPrefs());
  handleIpc("transcriptPrefs:get", () => getTranscriptPreferences());
  handleIpc("transcriptPrefs:update", (_, prefs) => applyTranscriptPrefs(prefs));
  handleIpc("transcriptPrefs:reset", () => applyResetTranscriptPrefs());
  onIpc("audio:voice-failed", () => switchDiduvOffAfterFailure());
  onIpc("settings:become-host", () => applyBecomeHost());
  onIpc("settings:set-translation-paused", (_, paused) => {
    // Without the check, undefined would count as false and resume the translation.
    if (typeof paused === "boolean") applyTranslationPaused(paused);
  });
}
