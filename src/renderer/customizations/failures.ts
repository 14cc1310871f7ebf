import type { RpcResult } from "../../common/customizations";
import { messageOf } from "../../common/logging";
import { log } from "../observability/log";
import { captureEvent } from "../observability/pageReports";

type FailureKind = Extract<RpcResult<never>, { ok: false }>["kind"];

/** A style-profile call that was answered with a failure. */
export class StyleProfileSwitchFailure extends Error {
  override name = "StyleProfileSwitchFailure";

  constructor(
    readonly kind: FailureKind,
    readonly status: number | null,
  ) {
    super(`Style profile RPC failed (${kind})`);
  }
}

/** The value of an answer. A failed one is thrown, so that it ends in the same place as a rejected call. */
export function answerOf<T>(result: RpcResult<T>): T {
  if (result.ok) return result.value;
  throw new StyleProfileSwitchFailure(result.kind, result.status);
}

/** What may be told of a failed style-profile call: never a profile's id. */
export function buildStyleProfileListFailureData(err: unknown): { kind: FailureKind; code?: number } {
  if (!(err instanceof StyleProfileSwitchFailure)) return { kind: "transient" };
  return { kind: err.kind, ...(err.status !== null && { code: err.status }) };
}

/** The HTTP status that a failed request carries in its message. */
export function buildHttpStatusFailureData(err: unknown): { code?: number } {
  const code = messageOf(err).match(/\((\d{3})\)/)?.[1];
  return code ? { code: Number(code) } : {};
}

const FAILURES = {
  "v2e.glossary_fetch_failed": "List fetch failed",
  "v2e.style_profile_list_fetch_failed": "Style profile list fetch failed",
  "v2e.style_profile_switch_failed": "Style profile switch failed",
  "v2e.profile_resolution_failed": "Style profile resolution failed",
};

/** Where every failure of a customization service leaves its trace. */
export function reportFailure(event: keyof typeof FAILURES, data: Record<string, string | number>): void {
  log.warn("Customizations", FAILURES[event], data);
  captureEvent(event, data);
}
