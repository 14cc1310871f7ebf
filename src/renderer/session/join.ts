import type { VcaState } from "../protocol/conference";
import { TranslationNotices } from "./notices";
import type { ManualIdentity } from "./participant";
import type { SessionStats } from "./stats";

/**
 * How the user came into the meeting: with the id of their own Teams seat, by a link alone, or not at all, because a
 * recorded meeting plays.
 */
export type ConnectionMode = "manual" | "autoTeams" | "replay";

type KnownAtJoin = "identity" | "teamsUserId" | "stats" | "pendingAccessCode" | "pendingSavedLanguage";

/**
 * One join, and what lasts through all attempts to connect that it takes. The next join and the meeting's end put a new
 * record in its place, so that nothing of a meeting can reach another.
 */
export class Join {
  /** Who the user may be in a meeting joined by its link. */
  readonly identity: ManualIdentity = { userId: null };
  readonly teamsUserId: string | null = null;
  /** Null once the meeting is counted and recorded. */
  stats: SessionStats | null = null;
  /** From the meeting's link; used for its first prompt. */
  pendingAccessCode: string | null = null;
  /** The target language of earlier meetings, until the backend takes one. */
  pendingSavedLanguage: string | null = null;

  /** The last frame received. Unlike the published one it outlives an attempt. */
  lastFrame: VcaState | null = null;
  /** How the backend last let the user in: knowing who they are, or without. */
  letIn: "verified" | "skipped" | null = null;
  /** The bot has heard this meeting. */
  botEverConnected = false;
  /** The mute has ended by itself before. The next time it counts as failed, or it would be asked for without end. */
  hasLostMute = false;
  readonly notices = new TranslationNotices();

  constructor(
    readonly mode: ConnectionMode = "manual",
    known: Partial<Pick<Join, KnownAtJoin>> = {},
  ) {
    Object.assign(this, known);
  }
}
