import type { MeetingPlatform } from "../../common/meeting";
import { readLocalStorage, writeLocalStorage } from "../page/localStorage";
import { MAX_POSSIBLE_PARTICIPANT_IDS } from "../protocol/requests";
import { useAuthStore } from "../stores/authStore";
import { UNIFIED_PARTICIPANT_ID_KEY } from "../transcriptModel/identity";

/** Who the user may be in the meeting, by the accounts of the meeting application on this computer. */
export interface ManualIdentity {
  userId: string | null;
  /** Only when there are several. */
  possibleParticipantIds?: string[];
}

export function localIdentity(platform: MeetingPlatform): ManualIdentity {
  const { teams, zoom } = useAuthStore.getState();
  const account = { teams, zoom, meet: null }[platform];
  const candidates = [...new Set(account?.possibleParticipantIds)].slice(0, MAX_POSSIBLE_PARTICIPANT_IDS);
  const [only] = candidates;
  if (candidates.length > 1) return { userId: account?.userId ?? null, possibleParticipantIds: candidates };
  return { userId: account?.userId ?? only ?? null };
}

/** The id that this installation goes by in meetings where the user has no other. */
export function getUnifiedConferenceParticipantId(): string {
  const stored = readLocalStorage(UNIFIED_PARTICIPANT_ID_KEY);
  if (stored) return stored;
  const id = crypto.randomUUID();
  writeLocalStorage(UNIFIED_PARTICIPANT_ID_KEY, id);
  return id;
}
