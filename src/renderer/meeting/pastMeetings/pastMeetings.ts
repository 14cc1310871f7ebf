import i18next from "i18next";
import type { MeetingTranscript } from "../../../common/history";
import type { MeetingPlatform } from "../../../common/meeting";
import { desktop } from "../../desktop";

export async function loadTranscript(key: string): Promise<MeetingTranscript | null> {
  return (await desktop()?.getMeetingTranscript(key)) ?? null;
}

/** The list changes once the main process announces it. */
export function deleteMeeting(key: string): void {
  desktop()?.deleteMeeting(key);
}

/** A conference id is the platform's number, a colon and the meeting number. */
export function meetingNumberFromCid(cid: string): string {
  return cid.replace(/^\d+:/, "");
}

export function platformLabel(platform: MeetingPlatform): string {
  const isKnown = platform === "zoom" || platform === "meet";
  return i18next.t(`meetings.platform.${isKnown ? platform : "teams"}`);
}

export function languageLabel(targetLanguage: string): string {
  return !targetLanguage || targetLanguage === "ORIGINAL" ? i18next.t("meetings.language.original") : targetLanguage;
}

export function formatDuration(seconds: number): string {
  const minutes = Math.floor(seconds / 60);
  const hours = Math.floor(minutes / 60);
  if (minutes < 1) return i18next.t("meetings.duration.lessThanMinute");
  if (hours < 1) return i18next.t("meetings.duration.minutes", { count: minutes });
  if (minutes % 60 === 0) return i18next.t("meetings.duration.hours", { count: hours });
  return i18next.t("meetings.duration.hoursMinutes", { hours, minutes: minutes % 60 });
}
