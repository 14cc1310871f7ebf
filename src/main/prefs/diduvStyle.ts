import { DEFAULT_DIDUV_STYLE_PREFERENCE, isDiduvStylePreference } from "../../common/diduvStyle";
import type { DiduvStylePreference, SaveResult } from "../../common/settings";
import { definePref } from "./definePref";

/** One entry per account, and "local" for whoever is signed out. */
type DiduvStylePrefs = Record<string, DiduvStylePreference>;

const pref = definePref<DiduvStylePrefs>(
  "diduv-style-pref",
  (stored) =>
    Object.fromEntries(Object.entries(stored).filter(([, style]) => isDiduvStylePreference(style))) as DiduvStylePrefs,
  () => ({}),
);

export const diduvStyleAccountKey = (accountId: string | null) => accountId ?? "local";

export function loadDiduvStylePreferences(): void {
  pref.load();
}

export function getDiduvStylePreference(accountKey: string): DiduvStylePreference {
  const styles = pref.get();
  return { ...(Object.hasOwn(styles, accountKey) ? styles[accountKey]! : DEFAULT_DIDUV_STYLE_PREFERENCE) };
}

export function saveDiduvStylePreference(
  accountKey: string,
  { speakerMatch, fallbackDiduv }: Pick<DiduvStylePreference, "speakerMatch" | "fallbackDiduv">,
): SaveResult {
  return pref.save({ ...pref.get(), [accountKey]: { speakerMatch, fallbackDiduv, chosenAt: Date.now() } });
}

export const resetDiduvStylePreferences = pref.reset;
