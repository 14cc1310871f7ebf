import { app } from "electron";
import type { VcaStateSnapshot, VcaStateUpdate } from "../../common/meeting";
import { teamsState } from "../accounts/microsoft/teamsState";
import { sendVcaMessageToTranscript, setTranscriptDiduvStatus, setTranscriptLanguage } from "../floating/overlayFeed";
import { handleIpc, onIpc } from "../ipc";
import type { HeartbeatSnapshot } from "../logging/heartbeat";
import { log } from "../logging/log";
import { getOutputPreferences } from "../prefs/output";
import { diduvEvents } from "../reporting/diduvEvents";
import { trackDiduvMilestone, trackNow } from "../reporting/movu";
import { appState, patchAppState } from "../state/appState";
import { onAppStateChanged } from "../state/hub";
import { setTrayIconState } from "../tray/trayIcon";
import { mainWindowEvents } from "../windows/mainWindowEvents";
import { tellFollowers } from "./meetingFollowers";
import { endMeetingId } from "./meetingId";

/** The part of the page's report that the main process keeps. The rest holds the participant's token. */
export function toVcaStateSnapshot(update: VcaStateUpdate): VcaStateSnapshot {
  return {
    botStatus: update.botStatus,
    isHost: update.isHost,
    conferenceStateStatus: update.conferenceStateStatus,
    conferenceStateTransition: update.conferenceStateTransition,
    codeVerificationType: update.codeVerificationType,
    codeVerificationState: update.codeVerificationState,
    isTranslationPaused: update.isTranslationPaused,
    codeVerificationOptional: update.codeVerificationOptional === true,
    conferenceAudioPlaybackActive: update.conferenceAudioPlaybackActive,
    hasSeenBotDispatch: update.hasSeenBotDispatch,
  };
}

/** Test automation may look into a running meeting; a packaged application tells nobody. */
export function readVcaStateForAutomation(
  isPackaged: boolean,
  vcaState: VcaStateSnapshot | null,
): VcaStateSnapshot | null {
  return isPackaged ? null : vcaState;
}

export function heartbeatSnapshot(): HeartbeatSnapshot {
  const { isConnected, appStatus, currentLanguage, currentEnvironment, vcaState } = appState();
  return {
    connected: isConnected,
    ...(appStatus && { phase: appStatus }),
    language: currentLanguage,
    environment: currentEnvironment,
    botStatus: vcaState?.botStatus,
    conferenceStateStatus: vcaState?.conferenceStateStatus,
    isTranslationPaused: vcaState?.isTranslationPaused,
    diduvEnabled: getOutputPreferences().diduvEnabled,
    teamsLoggedIn: teamsState().loggedIn,
  };
}

function takeStatus(status: unknown): void {
  if (typeof status !== "string") return;
  patchAppState({ appStatus: status });
  if (/connecting/i.test(status)) setTrayIconState("connecting");
  onAppStateChanged();
}

function takeConnected(connected: unknown): void {
  if (typeof connected !== "boolean") return;
  patchAppState({ isConnected: connected, ...(!connected && { vcaState: null, isConnectionGone: false }) });
  tellFollowers((follower) => (connected ? follower.connected?.() : follower.disconnected?.()));
}

function takeConnectionGone(isGone: unknown): void {
  if (typeof isGone !== "boolean") return;
  patchAppState({ isConnectionGone: isGone });
  setTranscriptDiduvStatus(appState().currentDiduvStatus);
  onAppStateChanged();
}

/** The page can't say any more that its meeting is over. */
function losePage(): void {
  tellFollowers((follower) => follower.pageGone?.());
  const { currentDiduvStatus } = appState();
  patchAppState({ appStatus: "Disconnected", currentDiduvStatus: { ...currentDiduvStatus, playbackActive: false } });
  takeConnected(false);
  endMeetingId();
}

/** Takes over what the user reads and hears from now on. The page and the settings may both tell of the same choice. */
export function setTargetLanguage(language: string): void {
  setTranscriptLanguage(language);
  const { currentLanguage: previous, isConnected } = appState();
  if (language === previous) return;
  // Told before it is taken over: the event belongs to the time of the previous language.
  if (isConnected) trackNow(diduvEvents.translationLanguageChanged(language, previous));
  patchAppState({ currentLanguage: language });
}

function takeLanguage(language: unknown): void {
  if (typeof language !== "string") return;
  const isNew = language !== appState().currentLanguage;
  setTargetLanguage(language);
  if (isNew) onAppStateChanged();
}

function takeVcaState(update: VcaStateUpdate | null): void {
  if (typeof update !== "object" || update === null) return;
  const previous = appState().vcaState;
  const next = toVcaStateSnapshot(update);
  patchAppState({ vcaState: next, appStatus: "" });
  tellFollowers((follower) => follower.changed?.(next, previous));
}

/** More of them would say nothing new, and fill the log. */
const MAX_VCA_PARSE_FAILURES_LOGGED = 3;
let vcaParseFailures = 0;

/** The page hands on what the voice backend sent, for the subtitles above the other windows. */
function takeVcaMessage(frame: string): void {
  if (appState().isConnected) trackDiduvMilestone("firstMessageArrived");
  try {
    sendVcaMessageToTranscript(JSON.parse(frame));
  } catch (err) {
    vcaParseFailures++;
    if (vcaParseFailures > MAX_VCA_PARSE_FAILURES_LOGGED) return;
    log.error("IPC", "forward-vca-message parse failed", { err, occurrence: vcaParseFailures });
  }
}

/** Listens to what the main window's page says of its meeting. */
export function registerMeetingReports(): void {
  mainWindowEvents.on("page-gone", losePage);
  onIpc("update-status", (_, status) => takeStatus(status));
  onIpc("update-connected", (_, connected) => takeConnected(connected));
  onIpc("update-connection-gone", (_, isGone) => takeConnectionGone(isGone));
  onIpc("language-active", (_, language) => takeLanguage(language));
  onIpc("update-vca-state", (_, update) => takeVcaState(update));
  onIpc("forward-vca-message", (_, frame) => takeVcaMessage(frame));
  handleIpc("get-vca-state", () => readVcaStateForAutomation(app.isPackaged, appState().vcaState));
}
