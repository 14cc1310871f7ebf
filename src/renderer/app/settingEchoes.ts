import { collapseDiduvStyle, isDiduvStylePreference } from "../../common/diduvStyle";
import type { Environment } from "../../common/environments";
import type { SettingKey } from "../../common/settings";
import { setOutputDeviceId } from "../audio/outputContext";
import { applyObservabilityOptOut } from "../gates/optOut";
import type { MeetingSession } from "../session/MeetingSession";
import { type Preferences, patchPreferences } from "../stores/preferencesStore";

type Take = (value: unknown, session: MeetingSession) => void;

/** Takes a value only when it is of the expected kind; anything else changes nothing. */
const when =
  <T>(accepts: (value: unknown) => value is T, take: (value: T, session: MeetingSession) => void): Take =>
  (value, session) => {
    if (accepts(value)) take(value, session);
  };

const text = (value: unknown): value is string => typeof value === "string";
const flag = (value: unknown): value is boolean => typeof value === "boolean";
const number = (value: unknown): value is number => typeof value === "number";
const list = (value: unknown): value is string[] => Array.isArray(value);

const patch =
  <K extends keyof Preferences>(key: K) =>
  (value: Preferences[K]) =>
    patchPreferences({ [key]: value });

/**
 * What each echoed setting changes in this page. Where the session reads the store, the store is first. The language isn't
 * among them: it has an event of its own, because only a running meeting takes it.
 */
const settings: Record<Exclude<SettingKey, "language">, Take> = {
  environment: when(text, (environment, session) => {
    session.setEnvironment(environment);
    patchPreferences({ environment: environment as Environment });
  }),
  vcaCellOverride: (cell) => patchPreferences({ vcaCellOverride: cell as Preferences["vcaCellOverride"] }),
  meetingNotifications: when(flag, patch("meetingNotifications")),
  showStatusPill: when(flag, patch("showStatusPill")),
  glossaryId: when(text, (glossaryId, session) => {
    session.setGlossaryId(glossaryId);
    patchPreferences({ glossaryId });
  }),
  glossaryIds: when(list, patch("glossaryIds")),
  spokenTermsId: when(text, (spokenTermsId, session) => {
    session.setSpokenTermsId(spokenTermsId);
    patchPreferences({ spokenTermsId });
  }),
  outputDeviceId: when(text, (outputDeviceId) => {
    patchPreferences({ outputDeviceId });
    setOutputDeviceId(outputDeviceId);
  }),
  diduvEnabled: when(flag, (enabled, session) => session.setDiduvEnabled(enabled)),
  diduvStylePreference: when(isDiduvStylePreference, (diduvStylePreference, session) => {
    patchPreferences({ diduvStylePreference });
    session.setDiduvStyle(collapseDiduvStyle(diduvStylePreference));
  }),
  showOriginalTranscription: when(flag, (show, session) => session.setShowOriginalTranscription(show)),
  transcriptFontSizePx: when(number, patch("transcriptFontSizePx")),
  transcriptOpacity: when(number, patch("transcriptOpacity")),
  translationBalance: when(number, (translationBalance, session) => {
    patchPreferences({ translationBalance });
    session.setTranslationBalance(translationBalance);
  }),
  telemetryOptOut: when(flag, (telemetryOptOut) => {
    patchPreferences({ telemetryOptOut });
    applyObservabilityOptOut(telemetryOptOut);
  }),
  uiLocalePreference: when(text, patch("uiLocalePreference")),
};

const isKept = (key: string): key is keyof typeof settings => Object.hasOwn(settings, key);

/** Takes over a setting that the main process has announced. */
export function takeSetting(key: string, value: unknown, session: MeetingSession): void {
  if (isKept(key)) settings[key](value, session);
}
