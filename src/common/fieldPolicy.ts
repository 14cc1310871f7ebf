/** Which fields of a record may leave this computer in an error report. The main process and the pages share the lists. */
export const FIELD_POLICY = {
  allow: [
    "via",
    "code",
    "vcaReasonCode",
    "stage",
    "meetingPlatform",
    "targetCategory",
    "muteCode",
    "phaseFrom",
    "phaseTo",
    "trigger",
    "mainLagMs",
    "uiLagMs",
    "fps",
    "queueMs",
    "sharedCtxState",
    "uiSilentMs",
    "wasClean",
    "state",
    "attempt",
    "attemptCount",
    "count",
    "windowMs",
    "kind",
    "action",
    "outcome",
    "usageControl",
    "crashReason",
    "exitCode",
    "childType",
    "errKind",
    "errMessage",
    "phase",
    "language",
    "env",
    "botStatus",
    "confState",
    "paused",
    "diduv",
    "teams",
  ],
  /** Fields whose text leaves as a pseudonym. */
  pseudonymize: ["conferenceId", "participantId", "meetingId", "installId", "accountId", "organizationId"],
  /** A name that holds one of these, in any case, is out, whatever the other lists say. */
  deny: [
    "text",
    "transcript",
    "audio",
    "token",
    "secret",
    "password",
    "credential",
    "auth",
    "key",
    "cookie",
    "bearer",
    "jwt",
    "name",
    "email",
    "url",
  ],
} as const;

const allowed: ReadonlySet<string> = new Set(FIELD_POLICY.allow);
const pseudonymized: ReadonlySet<string> = new Set(FIELD_POLICY.pseudonymize);

export function isDeniedField(field: string): boolean {
  const name = field.toLowerCase();
  return FIELD_POLICY.deny.some((part) => name.includes(part));
}

export const isAllowedField = (field: string): boolean => allowed.has(field);
export const isPseudonymizedField = (field: string): boolean => pseudonymized.has(field);

/** What may be told of a field's value apart from the field's name. */
export const SESSION_PHASES = ["idle", "connecting", "awaiting_code", "connected", "error"] as const;

export const SESSION_TRIGGERS = [
  "connect",
  "unspecified",
  "stale-error-timeout",
  "code_required_assumed",
  "teardown:user",
  "teardown:vca_error",
  "teardown:credentials_failed",
  "teardown:code_cancelled",
  "teardown:conference_ended",
  "teardown:new_meeting",
  "teardown:outdated",
  "vca:not_present",
  "vca:pending",
  "vca:unavailable",
  "vca:connected",
  "vca:paused",
  "vca:ended",
] as const;
