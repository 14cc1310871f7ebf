import type { LogFields } from "../../common/logging";
import type { LogEntry } from "../logging/log";
import { redactText, sanitizeErrorMessage } from "./redactText";
import { addStep, report, reporting } from "./sentry";

/** Their messages vary too much to group reports by. */
const DYNAMIC_MSG_SOURCES = ["Chromium", "console"];

const MAX_KIND_LENGTH = 64;

const ENOSPC_REASON = /^ENOSPC: no space left on device(?:,|$)/;

/** Errors that are not worth a report when their cause is a full disk. */
const SENTRY_SUPPRESSED_ERRORS: { msg: string; cause: (entry: LogEntry) => unknown }[] = [
  { msg: "token persist failed", cause: ({ err }) => err?.message },
  { msg: "login succeeded but tokens could not be saved", cause: ({ extra }) => extra?.reason },
];

export function shouldSuppressSentryError(entry: LogEntry): boolean {
  if (entry.source !== "Orvel" && entry.source !== "Teams") return false;
  const cause = SENTRY_SUPPRESSED_ERRORS.find(({ msg }) => msg === entry.msg)?.cause(entry);
  return typeof cause === "string" && ENOSPC_REASON.test(cause);
}

/** Hears every entry of the log: errors become reports, and the rest are the steps that led there. */
export function reportLogEntry(entry: LogEntry): void {
  if (!reporting()) return;
  // Reported by its own listener, with the error itself.
  if (entry.source === "Process" && entry.msg === "unhandledRejection") return;
  if (entry.level !== "error") addLogStep(entry);
  else if (!shouldSuppressSentryError(entry)) reportError(entry);
}

function addLogStep({ level, source, msg, extra, err }: LogEntry): void {
  const data: LogFields = { ...extra };
  if (err) {
    data.errKind = String(err.name ?? "").slice(0, MAX_KIND_LENGTH);
    data.errMessage = sanitizeErrorMessage(err.message);
  }
  addStep({
    category: source,
    message: msg,
    level: level === "warn" ? "warning" : "info",
    data: Object.keys(data).length > 0 ? data : undefined,
  });
}

function reportError({ source, msg, extra, err }: LogEntry): void {
  // An uncaught error's message is its own text, and the fingerprint leaves as it stands here.
  const group = (DYNAMIC_MSG_SOURCES.includes(source) ? [source] : [source, msg]).map((part) => redactText(part));
  report((client, scope) => {
    if (extra) scope.setExtras(extra);
    if (!err?.stack) {
      scope.setFingerprint(group);
      if (err) scope.setExtra("errKind", err.name);
      client.captureMessage([source, msg, ...(err ? [err.message] : [])].join(": "), "error", {}, scope);
      return;
    }
    scope.setFingerprint([...group, "{{ default }}"]);
    client.captureException(Object.assign(new Error(err.message), err), {}, scope);
  });
}
