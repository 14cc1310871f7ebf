/*
 * Answers the IPC channels that read the active style profile, list profiles, fetch one by id and
 * change the user's choice. Requests go through ask, which turns a failed answer into an error
 * carrying its HTTP status, and the answers are parsed by the schemas in shapes. The active
 * profile's channel throws on failure, while the other three go through toRpcResult and get a
 * failure back as a value with a kind.
 */
import type {
  ActiveProfileResult,
  RpcResult,
  StyleProfile,
  StyleProfileSummary,
  UserCustomization,
} from "../../../common/customizations";
import { getValidToken } from "../../accounts/tokenRequests";
import { handleIpc } from "../../ipc";
import { log } from "../../logging/log";
import { failureMessage, postJsonRpc, type RpcCall, type RpcCaller } from "./jsonRpc";
import { styleProfile, styleProfileSummaries, userCustomization } from "./shapes";

/**
 * Keeps the status as a field, so that statusOf can sort failures without reading the message.
 */
class StyleProfileRpcError extends Error {
  override name = "StyleProfileRpcError";

  constructor(readonly status: number | null) {
    super(failureMessage("Style profile", status));
  }
}

const ask = (caller: RpcCaller, call: RpcCall) =>
  postJsonRpc(call, caller, (status) => new StyleProfileRpcError(status));

const fetchAllProfiles = async (caller: RpcCaller): Promise<StyleProfileSummary[]> =>
  styleProfileSummaries.parse(await ask(caller, { service: "LANGUAGE_SYSTEM_RPC_URL", method: "getAll" }));

const fetchProfileById = async (caller: RpcCaller, id: string): Promise<StyleProfile> =>
  styleProfile.parse(await ask(caller, { service: "LANGUAGE_SYSTEM_RPC_URL", method: "get", params: { id } }));

/**
 * A null id is sent as null, not left out. The result is what the service answers, not an echo of
 * the id that was sent.
 */
async function updateUserCustomization(caller: RpcCaller, languageSystemId: string | null): Promise<UserCustomization> {
  const params = { request: { languageSystemId } };
  return userCustomization.parse(
    await ask(caller, { service: "USER_CUSTOMIZATIONS_RPC_URL", method: "update", params }),
  );
}

async function resolveActiveProfile(caller: RpcCaller): Promise<ActiveProfileResult> {
  const { languageSystemId, usageControl } = userCustomization.parse(
    await ask(caller, { service: "USER_CUSTOMIZATIONS_RPC_URL", method: "get" }),
  );
  // With no chosen id, or with "none" or "carveOut", the second request is skipped and both fields
  // are null. An id "p1" with "enforced" fetches p1 and keeps "enforced"; an unknown word was
  // already parsed to null and fetches p1 too.
  if (!languageSystemId || usageControl === "none" || usageControl === "carveOut")
    return { profile: null, usageControl: null };
  return { profile: await fetchProfileById(caller, languageSystemId), usageControl };
}

/** The style profile that the account's next meeting begins with. */
async function fetchActiveProfile(environment: string): Promise<ActiveProfileResult> {
  try {
    const token = await getValidToken(environment);
    if (!token) throw new Error("Sign in with Orvel to load your style profile.");
    const active = await resolveActiveProfile({ environment, token });
    log.info("Customizations", "active profile resolved", {
      profileId: active.profile?.id ?? "none",
      usageControl: active.usageControl ?? "none",
    });
    return active;
  } catch (err) {
    log.warn("Customizations", "active profile fetch failed", { status: statusOf(err) ?? "none" });
    throw err;
  }
}

/**
 * Null covers errors of other classes, such as a failed parse, as well as a success whose answer
 * held no usable result.
 */
const statusOf = (err: unknown) => (err instanceof StyleProfileRpcError ? err.status : null);

/**
 * 401 asks for a new sign-in, and 403 or 404 means that the account can't have this. Everything
 * else, such as 500 or null, counts as passing.
 */
function toFailureKind(status: number | null) {
  if (status === 401) return "unauthenticated";
  return status === 403 || status === 404 ? "unavailable" : "transient";
}

/** Answers a call's result, or what kept it from one: the page tells the user. */
async function toRpcResult<T>(
  label: string,
  environment: string,
  call: (caller: RpcCaller) => Promise<T>,
): Promise<RpcResult<T>> {
  const fail = (kind: Extract<RpcResult<T>, { ok: false }>["kind"], status: number | null) => {
    log.warn("Customizations", `${label} failed`, { kind, status: status ?? "none" });
    return { ok: false, kind, status } as const;
  };
  const token = await getValidToken(environment);
  if (!token) return fail("unauthenticated", null);
  try {
    // The await must stay inside the try: returning the bare promise would let its rejection
    // bypass the catch below.
    return { ok: true, value: await call({ environment, token }) };
  } catch (err) {
    const status = statusOf(err);
    return fail(toFailureKind(status), status);
  }
}

export function registerStyleProfilesIpc(currentEnvironment: () => string): void {
  // The current environment is read on each call, not at registration, so a later switch is
  // followed.
  const chosen = (environment?: string) => environment ?? currentEnvironment();
  handleIpc("customizations:active-profile", (_, environment) => fetchActiveProfile(chosen(environment)));
  handleIpc("customizations:list-profiles", (_, environment) =>
    toRpcResult("list-profiles", chosen(environment), fetchAllProfiles),
  );
  handleIpc("customizations:get-profile", (_, id, environment) =>
    toRpcResult("get-profile", chosen(environment), (caller) => fetchProfileById(caller, id)),
  );
  handleIpc("customizations:update-user-customization", (_, id, environment) =>
    toRpcResult("update-user-customization", chosen(environment), (caller) => updateUserCustomization(caller, id)),
  );
}
