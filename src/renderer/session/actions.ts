import type { Formality, MeetingPlatform } from "../../common/meeting";
import { desktop } from "../desktop";
import { log } from "../observability/log";
import { reportClick, reportProduct } from "../observability/reportProduct";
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
export function retryMeetingJoin(): void {
  reportClick("bot-join-error-try-again");
  activeMeeting()?.retryJoin();
}

export const submitVerificationCode = (code: string) => activeMeeting()?.submitVerificationCode(code);
export const cancelCodeChallenge = () => activeMeeting()?.cancelCodeChallenge();

export function requestCodeChallenge(): void {
  const session = activeMeeting();
  if (session) session.requestCodeChallenge();
  else log.warn("Session", "requestCodeChallenge called with no active meeting");
}

const reportChoice = (controlId: string, toValue: string) =>
  reportProduct({ kind: "selectionChanged", controlId, toValue });

export function saveSpokenLanguage(language: string): void {
  reportChoice("spoken_language", language);
  activeMeeting()?.changeSpokenLanguage(language);
}

export function saveFormality(formality: Formality | null): void {
  reportChoice("diduv_formality", String(formality));
  activeMeeting()?.setFormality(formality);
}

// These go through the main process, which tells the page and every other window what holds now.
export const saveLanguage = (language: string) => desktop()?.settingsChangeLanguage(language);

export function saveDiduvEnabled(enabled: boolean): void {
  reportProduct({ kind: "toggleChanged", controlId: "diduv_translation", enabled });
  desktop()?.settingsSetDiduvEnabled(enabled);
}

export function saveShowOriginalTranscription(show: boolean): void {
  reportProduct({ kind: "toggleChanged", controlId: "show_original_transcription", enabled: show });
  desktop()?.settingsSetShowOriginalTranscription(show);
}

export function becomeHost(): void {
  reportClick("become-translation-manager");
  desktop()?.settingsBecomeHost();
}

export const pauseTranslation = () => desktop()?.settingsSetTranslationPaused(true);
export const resumeTranslation = () => desktop()?.settingsSetTranslationPaused(false);

/** Lets the user hear a new mix of translated and original speech at once; nothing is saved. */
export function previewTranslationBalance(translationBalance: number): void {
  activeMeeting()?.setTranslationBalance(translationBalance);
  patchPreferences({ translationBalance });
}

export function commitTranslationBalance(translationBalance: number): void {
  previewTranslationBalance(translationBalance);
  reportChoice("original_audio_volume", String(Math.min(100, Math.round((1 - translationBalance) * 200))));
  desktop()?.settingsSetTranslationBalance(translationBalance);
}
