import type { DesktopApi } from "../../common/bridges";
import { loadCustomizationLists } from "../customizations/lists";
import { forgetStatsigUser, updateStatsigUser } from "../gates/featureGates";
import { applySavedTranslationLanguage, connectMeetingAuto, connectMeetingAutoTeams } from "../session/actions";
import type { MeetingSession } from "../session/MeetingSession";
import { setAccounts } from "../stores/authStore";
import { setDetectedMeeting } from "../stores/detectedMeetingStore";
import { setMeetingHistory } from "../stores/historyStore";
import { setSupportedLanguages } from "../stores/supportedLanguagesStore";
import { closeMeeting, setConnectPromptReason, setSurveyUrl, setView, showOnboarding } from "../stores/uiStore";
import { setUpdateStatus } from "../stores/updaterStore";
import type { JoinGate } from "./joinGate";
import { takeSetting } from "./settingEchoes";

function showConnect(session: MeetingSession, reason: string | undefined): void {
  setConnectPromptReason(reason ?? null);
  if (session.isActive()) return;
  // An open past meeting would hide the join form, and so would the error of a failed one.
  closeMeeting();
  session.dismissError();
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
      try {
        session.recordMeeting();
      } finally {
        session.destroy();
      }
    }),
    desktop.onForgetPerson((installId) => {
      session.forgetPerson();
      forgetStatsigUser(installId);
    }),
    desktop.onSettingChanged((key, value) => takeSetting(key, value, session)),
    desktop.onPauseTranslation(() => session.pauseTranslation()),
    desktop.onResumeTranslation(() => session.resumeTranslation()),
    desktop.onBecomeHost(() => session.becomeHost()),
    desktop.onMuteLost(() => session.handleMuteLost()),
    desktop.onAutoConnect((platform, meetingNumber, link, teamsUserId, accessCode, title, cell) =>
      joins.request(() => {
        setConnectPromptReason(null);
        // Behind the settings nobody would see the meeting begin.
        setView("home");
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
      // The next to sign in may be somebody else.
      if (!orvel.signedIn) closeMeeting();
      session.refreshDiduvAvailability();
      session.refreshRetentionIdentity();
      updateStatsigUser(orvel);
      void loadCustomizationLists();
    }),
    desktop.onSupportedLanguagesChanged(setSupportedLanguages),
    desktop.onPostCallSurveyShow(setSurveyUrl),
    desktop.onPostCallSurveyHide(() => setSurveyUrl(null)),
    desktop.onDetectedMeeting(setDetectedMeeting),
    desktop.onMeetingHistoryChanged((history) => {
      setMeetingHistory(history);
      // Everything was deleted, the opened meeting too.
      if (history.length === 0) closeMeeting();
    }),
    desktop.onShowOnboarding(showOnboarding),
  ];
  return () => {
    joins.drop();
    for (const unsubscribe of subscriptions) unsubscribe();
  };
}
