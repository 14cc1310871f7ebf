import type { ReplayDescription } from "../../common/initialState";
import type { MeetingPlatform } from "../../common/meeting";
import { log } from "../observability/log";
import type { ConnectionMode } from "./attempt";
import type { SessionCore } from "./core";
import { localIdentity, type ManualIdentity } from "./participant";
import { type ConnectionPath, newStats, normalizeTitle } from "./stats";

/** A meeting to join, as the user or a link named it. */
export interface JoinTarget {
  platform: MeetingPlatform;
  meetingNumber: string;
  meetingUrl: string;
  title: string | null;
  /** The backend cell that the link or an earlier redirect named. */
  cell: string | null;
}

/** What a join can be repeated with. */
interface LastJoin extends JoinTarget {
  /** The user's own Teams id, when the join carries one. */
  userId: string | null;
}

/** The ways into a meeting. What is kept here outlives the attempts to connect that a join may take. */
export class Joins {
  lastJoin: LastJoin | null = null;
  mode: ConnectionMode = "manual";
  teamsUserId: string | null = null;
  /** The bot has heard this meeting. */
  botEverConnected = false;
  #identity: ManualIdentity | null = null;

  constructor(private readonly session: SessionCore) {}

  connect(target: JoinTarget, userId: string | null): void {
    this.#begin(userId === null ? "manual" : "autoTeams", userId);
    this.lastJoin = { ...target, userId };
    const { platform, meetingNumber, meetingUrl, title, cell } = target;
    this.#newStats(platform, userId === null ? manualPath(platform) : "teams_autoconnect", title, meetingUrl);
    if (userId !== null) log.info("Session", "AutoTeams connection", { hasTitle: Boolean(title) });
    this.session.connection.connectInternal({ platform, meetingNumber, meetingUrl, title }, { cell });
  }

  retry(): void {
    if (!this.lastJoin) return;
    const { userId, ...target } = this.lastJoin;
    log.info("Session", "Retry join requested", {
      mode: userId === null ? "manual" : "autoTeams",
      rawError: this.session.state.current.error ?? "none",
    });
    this.connect(target, userId);
  }

  replay({ conferenceId, title, targetLanguage }: ReplayDescription): void {
    this.#begin("replay", null);
    this.lastJoin = null;
    this.#newStats("zoom", "zoom", title, "");
    this.session.languages.pendingSavedLanguage = targetLanguage;
    this.session.connection.connectInternal({ platform: "zoom", meetingNumber: conferenceId, meetingUrl: "", title });
  }

  /** Who the user may be in a meeting joined by its link; the same through all attempts of one join. */
  identity(platform: MeetingPlatform): ManualIdentity {
    if (this.mode !== "manual") return { userId: null };
    this.#identity ??= localIdentity(platform);
    return this.#identity;
  }

  #begin(mode: ConnectionMode, teamsUserId: string | null): void {
    this.session.bridge.dismissPostCallSurvey();
    this.session.teardown.teardownActiveBeforeConnect();
    this.mode = mode;
    this.teamsUserId = teamsUserId;
    this.botEverConnected = false;
    this.#identity = null;
  }

  #newStats(platform: MeetingPlatform, path: ConnectionPath, title: string | null, meetingUrl: string): void {
    this.session.stats = {
      ...newStats(platform, path, this.session.retention.ownerAtJoin()),
      meetingTitle: normalizeTitle(title),
      meetingUrl: meetingUrl || null,
    };
  }
}

const manualPath = (platform: MeetingPlatform): ConnectionPath =>
  platform === "teams" ? "teams_manual_code" : platform;
