import type { JsonRecord } from "../../common/json";
import { safeMuteCode } from "../../common/meeting";
import { log } from "../logging/log";

export type MuteFailure = Error & { code?: string };

/** The target makes no sound now; it may later. */
export const isMiss = (code: string | undefined): boolean => code === "app_not_found" || code === "audio_session_idle";

/** The helper gives a code only where it knows one. */
export function classifyMuteError(text: string, code?: unknown): string | undefined {
  if (typeof code === "string" && code) return code;
  if (/process not found/i.test(text)) return "app_not_found";
  return /no active audio session/i.test(text) ? "audio_session_idle" : undefined;
}

/** What a line of the helper says: it has muted, it has failed, or nothing of interest. */
export function readReply(line: JsonRecord, displayName: string): "muted" | MuteFailure | undefined {
  if (line.status === "muted") {
    logMuted(line, displayName);
    return "muted";
  }
  if (line.error === undefined) return undefined;
  const text = String(line.error);
  const code = classifyMuteError(text, line.errorCode);
  logFailure(line, displayName, code);
  return Object.assign(new Error(text), code !== undefined && { code });
}

function logMuted(line: JsonRecord, displayName: string): void {
  const { deviceIds, sessions, sessionsMatched, devicesScanned, devicesFailed } = line;
  const fields = { displayName, deviceIds, sessions, sessionsMatched, devicesScanned, devicesFailed };
  if (Number(sessionsMatched) > Number(sessions)) log.warn("AudioMute", "helper muted only some sessions", fields);
  else if (Number(devicesFailed) > 0) log.warn("AudioMute", "helper muted on an incomplete scan", fields);
  else log.info("AudioMute", "helper muted", fields);
}

function logFailure(line: JsonRecord, displayName: string, code: string | undefined): void {
  const { devicesScanned, devicesFailed } = line;
  const fields = { displayName, muteCode: safeMuteCode(code), devicesScanned, devicesFailed };
  if (!isMiss(code)) log.warn("AudioMute", "helper mute failed", fields);
  else if (Number(devicesFailed) > 0) log.warn("AudioMute", "helper scan incomplete", fields);
  else log.info("AudioMute", "helper found nothing to mute", fields);
}
