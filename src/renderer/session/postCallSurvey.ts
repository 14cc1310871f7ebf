import { log } from "../observability/log";
import type { Session } from "./core";
import type { SessionStats } from "./stats";

const MIN_CALL_MS = 60_000;
const POST_CALL_SURVEY_INTERVAL = 10;
const POST_CALL_SURVEY_MEETING_COUNT_KEY = "orvelDiduv.postCallSurveyMeetingCount";

const say = (message: string, fields: Record<string, unknown> = {}) => log.info("Survey", message, fields);

/** Offers the survey after every tenth real meeting. */
export class Survey {
  constructor(private readonly session: Session<"bridge" | "join" | "record" | "state">) {}

  /** The meeting is over here, which uses its statistics up. It does not count when another one takes its place. */
  maybeFireSurvey(isReplaced: boolean): void {
    const { join } = this.session;
    const { stats } = join;
    join.stats = null;
    if (!stats?.surveyDecided) this.#decide(stats, isReplaced);
  }

  /**
   * The user seems to have left a Teams meeting. That is only a hint, and the meeting may go on: its statistics stay for
   * the record of what is still said.
   */
  triggerSurveyEarly(): void {
    const { stats } = this.session.join;
    if (stats?.platform !== "teams" || stats.surveyDecided) return;
    say("Early trigger from Teams leave detection");
    stats.surveyDecided = true;
    this.#decide(stats, false);
  }

  #decide(stats: SessionStats | null, isReplaced: boolean): void {
    const { record } = this.session;
    const connectedMs = stats?.connectedAt == null ? 0 : record.endedAt() - stats.connectedAt;
    const durationSeconds = Math.floor(connectedMs / 1000);
    if (!stats) say("Skipped: disconnect before any connect attempt");
    else if (stats.connectedAt === null) say("Skipped: never reached connected phase");
    else if (connectedMs < MIN_CALL_MS) say("Skipped: call shorter than 60s", { durationSeconds });
    else if (isReplaced) say("Suppressed: new meeting starting over this one");
    else if (!recordSurveyEligibleMeeting()) say("Skipped: not the survey interval");
    else this.#offer(stats, durationSeconds);
  }

  #offer(stats: SessionStats, callDurationSeconds: number): void {
    const { state, bridge } = this.session;
    const { sessionId, platform, connectionPath, languageChangesCount, hadError } = stats;
    say("Triggering post-call survey", { platform, durationSeconds: callDurationSeconds });
    bridge.triggerPostCallSurvey({
      sessionId,
      platform,
      connectionPath,
      callDurationSeconds,
      languageChangesCount,
      translationPaused: stats.translationPausedEver,
      wasHost: stats.wasHostEver,
      hadError,
      targetLanguage: state.current.language,
      diduvEnabled: state.current.diduvEnabled,
    });
  }
}

/** Counts the meeting, and answers whether it is the one in ten. Where nothing can be kept, none is. */
function recordSurveyEligibleMeeting(): boolean {
  try {
    const stored = localStorage.getItem(POST_CALL_SURVEY_MEETING_COUNT_KEY) ?? "0";
    const count = /^\d+$/.test(stored) && Number.isSafeInteger(Number(stored)) ? Number(stored) : 0;
    const next = (count + 1) % POST_CALL_SURVEY_INTERVAL;
    localStorage.setItem(POST_CALL_SURVEY_MEETING_COUNT_KEY, String(next));
    return next === 0;
  } catch {
    return false;
  }
}
