import type { DesktopApi } from "../../common/bridges";
import { isDiduvStylePreference } from "../../common/diduvStyle";
import type { Environment } from "../../common/environments";
import { setOutputDeviceId } from "../audio/outputContext";
import { updateStatsigUser } from "../gates/featureGates";
import { applyObservabilityOptOut } from "../gates/optOut";
import { applySavedTranslationLanguage, connectMeetingAuto, connectMeetingAutoTeams } from "../session/actions";
import type { MeetingSession } from "../session/MeetingSession";
import { setAccounts } from "../stores/authStore";
import { setDetectedMeeting } from "../stores/detectedMeetingStore";
import { collapseDiduvStyle } from "../stores/diduvStyle";
import { setMeetingHistory } from "../stores/historyStore";
import { type Preferences, patchPreferences } from "../stores/preferencesStore";
import { setSupportedLanguages } from "../stores/supportedLanguagesStore";
import { closeMeeting, setConnectPromptReason, setSurveyUrl, setView } from "../stores/uiStore";
import { setUpdateStatus } from "../stores/updaterStore";
import type { JoinGate } from "./joinGate";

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

/** What each echoed setting changes in this page. Where the session reads the store, the store is first. */
const settings: Record<string, Take> = {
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

export function takeSetting(key: string, value: unknown, session: MeetingSession): void {
  if (Object.hasOwn(settings, key)) settings[key]!(value, session);
}

function showConnect(session: MeetingSession, reason: string | undefined): void {
  setConnectPromptReason(reason ?? null);
  if (session.isActive()) return;
  // An open past meeting would hide the join form.
  closeMeeting();
  setView("home");
}

/** Connects the page to what the main process tells it, until the answered function is called. */
export function followMainProcess(desktop: DesktopApi, session: MeetingSession, joins: JoinGate): () => void {
  const subscriptions = [
    desktop.onShowConnect((reason) => {
      joins.drop();
      showConnect(session, reason);
    }),
    desktop.onLanguageChanged((language) => {
      if (session.isActive()) session.changeLanguage(language);
    }),
    desktop.onDisconnectRequested(() => {
      joins.drop();
      void session.disconnect();
    }),
    desktop.onExitRequested(() => {
      joins.drop();
      session.destroy();
    }),
    desktop.onSettingChanged((key, value) => takeSetting(key, value, session)),
    desktop.onPauseTranslation(() => session.pauseTranslation()),
    desktop.onResumeTranslation(() => session.resumeTranslation()),
    desktop.onBecomeHost(() => session.becomeHost()),
    desktop.onAutoConnect((platform, meetingNumber, link, teamsUserId, accessCode, title, cell) =>
      joins.request(() => {
        setConnectPromptReason(null);
        session.setPendingAccessCode(accessCode);
        if (teamsUserId) connectMeetingAutoTeams(platform, meetingNumber, link, teamsUserId, title, cell);
        else connectMeetingAuto(platform, meetingNumber, link, title, cell);
        void applySavedTranslationLanguage();
      }),
    ),
    desktop.onFireSurveyEarly(() => session.triggerSurveyEarly()),
    desktop.onTeamsStateChanged((teams) => setAccounts({ teams })),
    desktop.onZoomStateChanged((zoom) => setAccounts({ zoom })),
    desktop.onUpdaterStatusChanged(setUpdateStatus),
    desktop.onOrvelAuthChanged((orvel) => {
      setAccounts({ orvel });
      session.refreshDiduvAvailability();
      session.refreshRetentionIdentity();
      updateStatsigUser(orvel);
    }),
    desktop.onSupportedLanguagesChanged(setSupportedLanguages),
    desktop.onPostCallSurveyShow(setSurveyUrl),
    desktop.onPostCallSurveyHide(() => setSurveyUrl(null)),
    desktop.onDetectedMeeting(setDetectedMeeting),
    desktop.onMeetingHistoryChanged(setMeetingHistory),
  ];
  return () => {
    joins.drop();
    for (const unsubscribe of subscriptions) unsubscribe();
  };
}
