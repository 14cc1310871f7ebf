/*
 * Finds out how long a participant's record of a meeting may be kept by asking the voice backend.
 * Each attempt fetches an answer, checks its shape, rejects one that doesn't fit the caller's
 * sign-in state, and picks the policy that goes with the caller's role. Such problems become a
 * "failed" resolution instead of an exception, and the outer loop repeats only those.
 */
import { setTimeout as sleep } from "node:timers/promises";
import { getVcaBackendById, type VcaBackend } from "../../common/environments";
import { asRecord } from "../../common/json";
import type { ConferenceType, RetentionPolicy, RetentionResolution } from "../../common/meeting";
import { getOrvelAuthState } from "../accounts/account";
import { getValidToken } from "../accounts/tokenRequests";
import { hasTokens } from "../accounts/tokenStore";
import { handleIpc } from "../ipc";
import { log } from "../logging/log";
import { askVcaBackend } from "./vcaBackend";

const MS_PER_DAY = 86_400_000;
const DEFAULT_ATTEMPTS = 3;
/**
 * The pause is the same between all attempts: three attempts wait at most twice, 600 ms together.
 */
const DEFAULT_BACKOFF_MS = 300;

/** How many days a meeting may be kept; null for not beyond the meeting itself. */
const RETENTION_DAYS: Record<RetentionPolicy, number | null> = {
  long: 30,
  twoWeeks: 14,
  oneWeek: 7,
  oneDay: 1,
  meeting: null,
  ephemeral: null,
};

/**
 * One list serves both as the source of the UserRole type and as the run-time check of an answer's
 * role, so the two can't drift apart.
 */
const USER_ROLES = ["guest", "loggedIn", "loggedInAndInOrganization", "translationManagerOfMeeting"] as const;
type UserRole = (typeof USER_ROLES)[number];

const ORG_MEMBER_ROLES: readonly UserRole[] = ["loggedInAndInOrganization", "translationManagerOfMeeting"];

export interface RetentionPolicyResponse {
  userRole: UserRole;
  /**
   * Both policies are plain strings here, so an unknown name passes the shape check and ends as
   * "unrecognised" in resolveRetention, which isn't retried.
   */
  guestUserRetentionPolicy: string;
  organizationUserRetentionPolicy: string;
  isUnattributed?: boolean;
}

interface Question {
  conferenceId: string;
  participantId: string;
  conferenceType: ConferenceType;
}

const FAILED: RetentionResolution = { status: "failed" };

function isRetentionPolicyResponse(value: unknown): value is RetentionPolicyResponse {
  // A value that is no record becomes an empty one, which then fails the role check.
  const answer = asRecord(value) ?? {};
  return (
    USER_ROLES.some((role) => role === answer.userRole) &&
    typeof answer.guestUserRetentionPolicy === "string" &&
    typeof answer.organizationUserRetentionPolicy === "string" &&
    (answer.isUnattributed === undefined || typeof answer.isUnattributed === "boolean")
  );
}

/** Why an answer can't be meant for this caller, or null when it can. */
export function suspiciousPolicyReason(answer: RetentionPolicyResponse, signedIn: boolean): string | null {
  const { userRole, isUnattributed } = answer;
  const guestEphemeral = answer.guestUserRetentionPolicy.toLowerCase() === "ephemeral";
  const organizationEphemeral = answer.organizationUserRetentionPolicy.toLowerCase() === "ephemeral";
  if (isUnattributed) return "unattributed";
  if (userRole !== "guest" && !signedIn) return "anonymous_authenticated";
  if (userRole === "loggedIn" && (guestEphemeral || organizationEphemeral)) return "logged_in_ephemeral";
  if (userRole === "guest" && signedIn) return "authenticated_guest";
  // A guest's "ephemeral" is believed only when the answer says outright that isUnattributed is
  // false. With the field missing, the same answer is rejected as "anonymous_ephemeral".
  if (userRole === "guest" && isUnattributed === undefined && guestEphemeral) return "anonymous_ephemeral";
  return null;
}

/**
 * Names match without regard to case: "TWOWEEKS" finds twoWeeks and gives 14 * 86,400,000 =
 * 1,209,600,000 ms. A settled policy may still have a null retentionMs, as "meeting" and
 * "ephemeral" do, so callers must not take null for a failure.
 */
export function resolveRetention(text: string): RetentionResolution {
  const names = Object.keys(RETENTION_DAYS) as RetentionPolicy[];
  const policy = names.find((name) => name.toLowerCase() === text.toLowerCase());
  if (!policy) return { status: "unrecognised" };
  const days = RETENTION_DAYS[policy];
  return { status: "settled", policy, retentionMs: days === null ? null : days * MS_PER_DAY };
}

async function attemptRetentionFetch(
  backend: VcaBackend,
  { conferenceId, participantId, conferenceType }: Question,
  expectsSignedIn: boolean,
): Promise<RetentionResolution> {
  try {
    const token = await getValidToken(backend.environment);
    // Without this stop, a signed-in user whose token is missing would be asked for anonymously
    // and could be given a guest's policy.
    if (expectsSignedIn && !token) {
      log.warn("Retention", "policy fetch missing expected authentication");
      return FAILED;
    }
    const query = new URLSearchParams({ conferenceId, participantId, conferenceType });
    const response = await askVcaBackend(backend, `retention-policy?${query}`, token);
    if (!response.ok) {
      log.warn("Retention", "policy fetch failed", { status: response.status });
      return FAILED;
    }
    const answer: unknown = await response.json();
    if (!isRetentionPolicyResponse(answer)) {
      log.warn("Retention", "policy fetch failed: unexpected response shape");
      return FAILED;
    }
    // Signed in means here that this very request carried a token, whatever the account state said
    // earlier.
    const reason = suspiciousPolicyReason(answer, token !== null);
    if (reason) {
      log.warn("Retention", "policy fetch response rejected", { reason });
      return FAILED;
    }
    // Only the two organization roles take the organization's policy; "loggedIn" is treated like
    // "guest" and takes the guest policy.
    const ofOrganization = ORG_MEMBER_ROLES.includes(answer.userRole);
    const resolution = resolveRetention(
      ofOrganization ? answer.organizationUserRetentionPolicy : answer.guestUserRetentionPolicy,
    );
    log.info("Retention", "policy resolved", {
      status: resolution.status,
      policy: resolution.status === "settled" ? resolution.policy : "unknown",
      role: answer.userRole,
    });
    return resolution;
  } catch (err) {
    log.warn("Retention", "policy fetch error", { err });
    return FAILED;
  }
}

/** How long this participant's record of a meeting may be kept. What can't be trusted is a failure, never a policy. */
export async function fetchEffectiveRetentionPolicy(
  backendId: unknown,
  question: Question,
  { attempts = DEFAULT_ATTEMPTS, backoffMs = DEFAULT_BACKOFF_MS } = {},
): Promise<RetentionResolution> {
  const backend = getVcaBackendById(backendId);
  if (!backend) return FAILED;
  // Either sign of an account is enough to expect a token. It is settled once, before the loop, so
  // that all attempts are held to the same expectation.
  const expectsSignedIn = getOrvelAuthState().signedIn || hasTokens(backend.environment);
  let resolution = FAILED;
  for (let attempt = 1; attempt <= attempts; attempt++) {
    resolution = await attemptRetentionFetch(backend, question, expectsSignedIn);
    // An "unrecognised" policy ends the loop as a settled one does; only "failed" is worth another
    // request.
    if (resolution.status !== "failed") return resolution;
    // No pause follows the last attempt, since nothing would come after it.
    if (attempt < attempts) await sleep(backoffMs);
  }
  return resolution;
}

export function registerRetentionPolicyIpc(): void {
  handleIpc("vca:retention-policy", (_, backendId, conferenceId, participantId, conferenceType) =>
    fetchEffectiveRetentionPolicy(backendId, { conferenceId, participantId, conferenceType }),
  );
}
