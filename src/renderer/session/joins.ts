import type { ReplayDescription } from "../../common/initialState";
import type { MeetingPlatform } from "../../common/meeting";
import { log } from "../observability/log";
import { reportProduct } from "../observability/reportProduct";
import type { Session } from "./core";
import { Join } from "./join";
import { localIdentity } from "./participant";
import { type ConnectionPath, newStats, normalizeTitle, type SessionStats } from "./stats";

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

/** The ways into a meeting. */
export class Joins {
  lastJoin: LastJoin | null = null;
  /** A link's access code arrives just before the join that it belongs to. */
  #nextAccessCode: string | null = null;

  constructor(
    private readonly session: Session<"bridge" | "connection" | "retention" | "state" | "teardown", "join">,
  ) {}

  setPendingAccessCode(code: string | null): void {
    this.#nextAccessCode = code?.trim() || null;
  }

  connect(target: JoinTarget, userId: string | null): void {
    this.#makeRoom();
    this.lastJoin = { ...target, userId };
    const { platform, meetingNumber, meetingUrl, title, cell } = target;
    const path = userId === null ? manualPath(platform) : "teams_autoconnect";
    this.session.join = new Join(userId === null ? "manual" : "autoTeams", {
      identity: userId === null ? localIdentity(platform) : { userId: null },
      teamsUserId: userId,
      stats: this.#newStats(platform, path, title, meetingUrl),
      pendingAccessCode: this.#nextAccessCode,
    });
    this.#nextAccessCode = null;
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
    reportProduct({ kind: "reconnectAttempted", initiator: "manual" });
    this.connect(target, userId);
  }

  replay({ conferenceId, title, targetLanguage }: ReplayDescription): void {
    this.#makeRoom();
    this.lastJoin = null;
    this.session.join = new Join("replay", {
      stats: this.#newStats("zoom", "zoom", title, ""),
      pendingSavedLanguage: targetLanguage,
    });
    this.session.connection.connectInternal({ platform: "zoom", meetingNumber: conferenceId, meetingUrl: "", title });
  }

  #makeRoom(): void {
    this.session.bridge.dismissPostCallSurvey();
    this.session.teardown.teardownActiveBeforeConnect();
  }

  #newStats(platform: MeetingPlatform, path: ConnectionPath, title: string | null, meetingUrl: string): SessionStats {
    return {
      ...newStats(platform, path, this.session.retention.ownerAtJoin()),
      meetingTitle: normalizeTitle(title),
      meetingUrl: meetingUrl || null,
    };
  }
}

const manualPath = (platform: MeetingPlatform): ConnectionPath =>
  platform === "teams" ? "teams_manual_code" : platform;
