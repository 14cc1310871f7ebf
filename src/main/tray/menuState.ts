import { app } from "electron";
import { isUnlocked } from "../accounts/account";
import { teamsState } from "../accounts/microsoft/teamsState";
import { getLanguageName, getTargetLanguageOptions } from "../i18n/targetLanguages";
import { getInstanceIdentity } from "../instance/instanceIdentity";
import { getVcaCellPreference } from "../prefs/environment";
import { getOutputPreferences } from "../prefs/output";
import { getTranscriptPreferences } from "../prefs/transcript";
import { getCachedSupportedLanguages } from "../services/supportedLanguages";
import { appState } from "../state/appState";
import { getUpdateStatus, isUpdateDismissed } from "../updater";
import type { TrayMenuState } from "./menu";

/** Reads what the menu shows now. */
export function menuState(): TrayMenuState {
  const { isConnected, isConnectionGone, vcaState, currentLanguage, currentEnvironment } = appState();
  const { fontSizePx, opacity } = getTranscriptPreferences();
  return {
    platform: process.platform,
    instanceLabel: getInstanceIdentity().identity ?? null,
    isConnected,
    isConnectionGone,
    signedIn: isUnlocked(),
    vcaState,
    language: { key: currentLanguage, name: getLanguageName(currentLanguage) },
    languages: getTargetLanguageOptions(getCachedSupportedLanguages()),
    diduvEnabled: getOutputPreferences().diduvEnabled,
    teams: teamsState(),
    update: { status: getUpdateStatus(), dismissed: isUpdateDismissed() },
    developer: app.isPackaged
      ? null
      : { environment: currentEnvironment, cellOverride: getVcaCellPreference(), fontSizePx, opacity },
  };
}
