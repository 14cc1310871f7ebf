import { asRecord } from "../../common/json";
import { nonEmptyString } from "./values";

/** With status 403: the participant token was rejected. */
export const VCA_TOKEN_REJECTED_REASON_CODE = 4030000;
/** With status 403: participant and account belong to different people. */
export const PARTICIPANT_ACCOUNT_MISMATCH_REASON_CODE = 4030001;
/** The conference is over. */
export const GO_AWAY_STATUS_CODE = 410;

/** An error's parts as they came; codes count only when they are numbers. */
export interface VcaError {
  statusCode?: unknown;
  reasonCode?: unknown;
  message?: unknown;
}

/** Reads an error that stands in the payload itself or under `errorMessage`, with keys in either casing. */
export function normalizeVcaError(payload: unknown): VcaError {
  const fields = asRecord(payload) ?? {};
  const error = asRecord(fields.errorMessage ?? fields) ?? {};
  return {
    statusCode: error.StatusCode ?? error.statusCode,
    reasonCode: error.ReasonCode ?? error.reasonCode,
    message: error.Message ?? error.message,
  };
}

export function isVcaTokenRejected(payload: unknown): boolean {
  const { statusCode, reasonCode } = normalizeVcaError(payload);
  return statusCode === 401 || (statusCode === 403 && reasonCode === VCA_TOKEN_REJECTED_REASON_CODE);
}

/** Whether no further attempt can succeed: the conference is gone, or the account is not the participant's. */
export function isTerminalVcaError(payload: unknown): boolean {
  const { statusCode, reasonCode } = normalizeVcaError(payload);
  return (
    statusCode === GO_AWAY_STATUS_CODE ||
    (statusCode === 403 && reasonCode === PARTICIPANT_ACCOUNT_MISMATCH_REASON_CODE)
  );
}

function withStatus(text: string, statusCode: unknown): string {
  return typeof statusCode === "number" ? `${text} (status ${statusCode})` : text;
}

/** The text of an error frame. */
export function formatVcaErrorPayload(payload: unknown, fallback: string): string {
  const { message, statusCode } = normalizeVcaError(payload);
  return withStatus(nonEmptyString(message) ? message : fallback, statusCode);
}

/** The text of a response's `failure`, which may hold an error record, a text or just a message. */
export function formatVcaFailure(failure: unknown, fallback: string): string {
  const { errorMessage, message } = asRecord(failure) ?? {};
  const error = asRecord(errorMessage);
  if (error) return withStatus(nonEmptyString(error.message) ? error.message : fallback, error.statusCode);
  if (nonEmptyString(errorMessage)) return errorMessage;
  return nonEmptyString(message) ? message : fallback;
}

/** What the log may hold of an error: its status, and its reason only when it is one the client acts on. */
export function vcaDiagnosticFields(payload: unknown): { code?: number; vcaReasonCode?: number } {
  const { statusCode, reasonCode } = normalizeVcaError(payload);
  return {
    ...(typeof statusCode === "number" && { code: statusCode }),
    ...((reasonCode === VCA_TOKEN_REJECTED_REASON_CODE || reasonCode === PARTICIPANT_ACCOUNT_MISMATCH_REASON_CODE) && {
      vcaReasonCode: reasonCode,
    }),
  };
}
