/*
 * Answers two IPC channels: one returns the account's glossaries and spoken-terms lists, the other
 * opens the web page that manages a kind of customization. Loading gets a token first, then puts
 * both questions to the same service through postJsonRpc and lets customizationOptions name and
 * sort the entries. Failures are logged here and thrown on to the IPC caller.
 */
import type { CustomizationLists, CustomizationOption } from "../../../common/customizations";
import { getEnvironmentConfig } from "../../../common/environments";
import type { CustomizationsPage } from "../../../common/ipcContract";
import { getAssignedCell } from "../../accounts/claims";
import { getValidToken } from "../../accounts/tokenRequests";
import { ExpectedIpcError, handleIpc, onIpc } from "../../ipc";
import { log } from "../../logging/log";
import { openExternal } from "../../windows/openExternal";
import { failureMessage, postJsonRpc, type RpcCaller } from "./jsonRpc";
import { customizationOptions } from "./shapes";

/** Where the web application manages each kind of customization. */
const MANAGE_PATHS: Record<CustomizationsPage, string> = {
  glossary: "/glossary",
  spokenTerms: "/diduv/spoken-terms",
  styleProfiles: "/style-profiles",
};

/** The page reads the status from the message. An account without these lists is nothing to report. */
function listFailure(status: number | null): Error {
  const message = failureMessage("Customization list", status);
  // A status of 401 or 403 becomes an ExpectedIpcError; a 500, or the null of a success without a
  // usable answer, stays a plain Error.
  return status === 401 || status === 403 ? new ExpectedIpcError(message) : new Error(message);
}

async function fetchTermbases(caller: RpcCaller, type: "translate" | "spoken-terms"): Promise<CustomizationOption[]> {
  const params = { includedTermbaseTypes: [type] };
  return customizationOptions.parse(
    await postJsonRpc({ service: "TERMBASE_RPC_URL", method: "getTermbases", params }, caller, listFailure),
  );
}

/** The account's glossaries and spoken-terms lists: both, or a failure. */
async function fetchCustomizationLists(environment: string): Promise<CustomizationLists> {
  const token = await getValidToken(environment);
  if (!token) throw new ExpectedIpcError("Sign in with Orvel to load customizations.");
  const caller = { environment, token };
  try {
    // Both requests run at once, and the first to fail rejects the pair, so a caller never gets
    // one list without the other.
    const [glossaries, spokenTerms] = await Promise.all([
      fetchTermbases(caller, "translate"),
      fetchTermbases(caller, "spoken-terms"),
    ]);
    log.info("Customizations", "lists loaded", {
      glossaries: glossaries.length,
      spokenTerms: spokenTerms.length,
      cell: getAssignedCell() ?? "none",
    });
    return { glossaries, spokenTerms };
  } catch (err) {
    log.warn("Customizations", "list fetch failed", { err });
    throw err;
  }
}

export function registerCustomizationsIpc(currentEnvironment: () => string): void {
  handleIpc("customizations:list", (_, environment) => fetchCustomizationLists(environment ?? currentEnvironment()));
  onIpc("customizations:open-manage", async (_, page) => {
    // The page is checked at run time, whatever its declared type. Object.hasOwn also refuses
    // inherited names such as "toString", which a plain lookup would find.
    if (typeof page !== "string" || !Object.hasOwn(MANAGE_PATHS, page)) return;
    log.info("Customizations", "opening manage page", { page });
    await openExternal(getEnvironmentConfig(currentEnvironment()).WEB_APP_URL + MANAGE_PATHS[page]);
  });
}
