import type { Formality, MeetingPlatform } from "../../common/meeting";
import { desktop } from "../desktop";
import { log } from "../observability/log";
import { patchPreferences } from "../stores/preferencesStore";
import { activeMeeting } from "./activeMeeting";

// How every view acts on the meeting without holding its session. Nothing happens while there is none.

/** Takes the saved target language into a meeting that has just been joined. */
export async function applySavedTranslationLanguage(): Promise<void> {
  try {
    const language = await desktop()?.getLanguagePreference();
    activeMeeting()?.setPendingSavedLanguage(language ?? null);
  } catch {
    // The session asks for itself as well.
  }
}

export function connectMeeting(platform: MeetingPlatform, number: string, url: string, cell: string | null = null) {
  activeMeeting()?.connect(platform, number, url, null, cell);
  void applySavedTranslationLanguage();
}

export function connectMeetingAuto(
  platform: MeetingPlatform,
  number: string,
  url: string,
  title: string | null,
  cell: string | null = null,
) {
  activeMeeting()?.connect(platform, number, url, title, cell);
}

export function connectMeetingAutoTeams(
  platform: MeetingPlatform,
  number: string,
  url: string,
  userId: string,
  title: string | null,
  cell: string | null = null,
) {
  activeMeeting()?.connectAutoTeams(platform, number, url, userId, title, cell);
}

export const disconnectMeeting = () => void activeMeeting()?.disconnect();
export const dismissIncompatibleMeeting = () => activeMeeting()?.dismissIncompatibleMeeting();
export const dismissSessionError = () => activeMeeting()?.dismissError();
export const retryMeetingJoin = () => activeMeeting()?.retryJoin();

export const submitVerificationCode = (code: string) => activeMeeting()?.submitVerificationCode(code);
export const cancelCodeChallenge = () => activeMeeting()?.cancelCodeChallenge();

export function requestCodeChallenge(): void {
  const session = activeMeeting();
  if (session) session.requestCodeChallenge();
  else log.warn("Session", "requestCodeChallenge called with no active meeting");
}

export const saveSpokenLanguage = (language: string) => activeMeeting()?.changeSpokenLanguage(language);
export const saveFormality = (formality: Formality | null) => activeMeeting()?.setFormality(formality);

// These go through the main process, which tells the page and every other window what holds now.
export const saveLanguage = (language: string) => desktop()?.settingsChangeLanguage(language);
export const saveDiduvEnabled = (enabled: boolean) => desktop()?.settingsSetDiduvEnabled(enabled);
export const saveShowOriginalTranscription = (show: boolean) => desktop()?.settingsSetShowOriginalTranscription(show);
export const becomeHost = () => desktop()?.settingsBecomeHost();
export const pauseTranslation = () => desktop()?.settingsSetTranslationPaused(true);
export const resumeTranslation = () => desktop()?.settingsSetTranslationPaused(false);

/** Lets the user hear a new mix of translated and original speech at once; nothing is saved. */
export function previewTranslationBalance(translationBalance: number): void {
  activeMeeting()?.setTranslationBalance(translationBalance);
  patchPreferences({ translationBalance });
}

export function commitTranslationBalance(translationBalance: number): void {
  previewTranslationBalance(translationBalance);
  desktop()?.settingsSetTranslationBalance(translationBalance);
}
