import type {
  MeetingPlatform,
  PostCallSurveySnapshot,
  RetentionPolicy,
  RetentionResolution,
} from "../../common/meeting";
import { useAuthStore } from "../stores/authStore";

export type ConnectionPath = PostCallSurveySnapshot["connectionPath"];
export type HostTransition = "hostJoined" | "hostTakeover";

/** What is kept of one meeting for its record and its survey, from the join through every further attempt to connect. */
export interface SessionStats {
  sessionId: string;
  platform: MeetingPlatform;
  connectionPath: ConnectionPath;
  /** When the bot first heard the meeting. */
  connectedAt: number | null;
  languageChangesCount: number;
  translationPausedEver: boolean;
  wasHostEver: boolean;
  hadError: boolean;
  retention: RetentionResolution | null;
  retentionRequestPending: boolean;
  /** The meeting goes on in another cell, which may give another answer. */
  retentionRefetchDue: boolean;
  /** The last change of host, and the one for which a failed look-up was repeated. */
  retentionHostTransition: HostTransition | null;
  retentionRefetchedForTransition: HostTransition | null;
  skipLoggedForReason: RetentionPolicy | null;
  /** Whose retention policy holds for the meeting; null until the account is known. */
  retentionOwner: string | null;
  meetingTitle: string | null;
  meetingUrl: string | null;
  /** Whoever has been asked once is not asked again at the end. */
  surveyDecided: boolean;
}

export function newStats(
  platform: MeetingPlatform,
  connectionPath: ConnectionPath,
  retentionOwner: string | null,
): SessionStats {
  return {
    sessionId: crypto.randomUUID(),
    platform,
    connectionPath,
    connectedAt: null,
    languageChangesCount: 0,
    translationPausedEver: false,
    wasHostEver: false,
    hadError: false,
    retention: null,
    retentionRequestPending: false,
    retentionRefetchDue: false,
    retentionHostTransition: null,
    retentionRefetchedForTransition: null,
    skipLoggedForReason: null,
    retentionOwner,
    meetingTitle: null,
    meetingUrl: null,
    surveyDecided: false,
  };
}

/** Null while somebody is signed in whose account isn't known yet. */
export function currentRetentionOwner(): string | null {
  const { signedIn, accountId } = useAuthStore.getState().orvel;
  if (!signedIn) return "anonymous";
  return accountId ? `account:${accountId}` : null;
}

export const normalizeTitle = (title: string | null | undefined): string | null => title?.trim() || null;
