/*
 * Supplies the fixtures for tests around style profiles: sample options and profiles, successful
 * and refused results, and setup for the gates, the account and the gateway. The gateway's default
 * answers are built from the same helpers, so a test replaces only the answer it is about.
 */
import { vi } from "vitest";
import { INITIAL_ORVEL_STATE } from "../../../common/accounts";
import type { RpcResult, StyleProfile, UserCustomization } from "../../../common/customizations";
import { configureStatsig } from "../../gates/featureGates";
import { setAccounts } from "../../stores/authStore";
import { CUSTOMIZATIONS_GATE } from "../gate";
import { type StyleProfileGateway, setStyleProfileGateway } from "../gateway";

export const option = (id: string) => ({ id, name: id.toUpperCase() });

/**
 * The name comes from option, so profile("formal") is called "FORMAL" and holds glossaries p and q
 * unless others are given.
 */
export const profile = (id: string, glossaries: string[] = ["p", "q"]): StyleProfile => ({
  ...option(id),
  glossaries: glossaries.map(option),
  glossaryPriorityEnabled: false,
  spokenTermsListId: "terms",
});

export const ok = <T>(value: T): RpcResult<T> => ({ ok: true, value });
/**
 * Typed with never because a refusal carries no value, only its kind and status.
 */
export const refused = (kind: "unavailable" | "transient", status: number): RpcResult<never> => ({
  ok: false,
  kind,
  status,
});

/** Settles the feature gates, with style profiles open or closed. */
export function settleGates(isOpen = true): void {
  const user = { installId: "i", platform: "", env: "dev", appVersion: "1", ...INITIAL_ORVEL_STATE };
  configureStatsig({ sdkKey: "", api: "", gateOverrides: { [CUSTOMIZATIONS_GATE]: isOpen }, user });
}

export function signInAs(accountId: string): void {
  // The initial state is spread first so that signedIn and accountId override it.
  setAccounts({ orvel: { ...INITIAL_ORVEL_STATE, signedIn: true, accountId } });
}

/** The service of style profiles: it has whatever it is asked for. Answers can be replaced one by one. */
export function fakeGateway() {
  // By default no profile is active and the list is empty, yet getProfile builds a profile for
  // whichever id it gets, and an update answers with the id it was given.
  const gateway = {
    getActiveProfile: vi.fn<StyleProfileGateway["getActiveProfile"]>(async () => ({
      profile: null,
      usageControl: null,
    })),
    listProfiles: vi.fn<StyleProfileGateway["listProfiles"]>(async () => ok([])),
    getProfile: vi.fn<StyleProfileGateway["getProfile"]>(async (id) => ok(profile(id))),
    updateUserCustomization: vi.fn<StyleProfileGateway["updateUserCustomization"]>(async (languageSystemId) =>
      ok<UserCustomization>({ languageSystemId, usageControl: null }),
    ),
  };
  setStyleProfileGateway(gateway);
  // Returned with its mock types intact, so a test can replace single answers and inspect the
  // calls.
  return gateway;
}
