import { readLocalStorage, removeLocalStorage, writeLocalStorage } from "../page/localStorage";

/** Who a backend payload says is speaking. Any field may be missing. */
export interface ParticipantFields {
  participantName?: string;
  participantId?: string;
  participantInfo?: {
    participantId?: string;
    participantName?: string;
    /** The meeting platform's own id. */
    participantIdFromVendor?: string;
  };
  participant_info?: { participant_id?: string; participant_name?: string };
}

/** The best id the payload gives: the authenticated one, the platform's, or the plain one. Empty when it gives none. */
export function getEffectiveParticipantId(payload: ParticipantFields): string {
  return (
    getAuthenticatedParticipantId(payload) ||
    payload.participantInfo?.participantIdFromVendor ||
    payload.participantId ||
    ""
  );
}

export function getAuthenticatedParticipantId(payload: ParticipantFields): string {
  return payload.participantInfo?.participantId || payload.participant_info?.participant_id || "";
}

/** An empty name in the first record counts: the backend says that it knows no name. */
export function getAuthenticatedParticipantName(payload: ParticipantFields): string {
  return payload.participantInfo?.participantName ?? payload.participant_info?.participant_name ?? "";
}

/** The id that a meeting without an account id is joined with; minted once and kept. */
export const UNIFIED_PARTICIPANT_ID_KEY = "participantId";
/** The id that the running meeting's connection sent. */
export const ACTIVE_PARTICIPANT_ID_KEY = "orvelDiduv.activeParticipantId";

export function setActiveParticipantId(id: string): void {
  writeLocalStorage(ACTIVE_PARTICIPANT_ID_KEY, id);
}

export function clearActiveParticipantId(): void {
  removeLocalStorage(ACTIVE_PARTICIPANT_ID_KEY);
}

/** The id by which the user's own turns are known. */
export function getLocalParticipantId(): string | null {
  return readLocalStorage(ACTIVE_PARTICIPANT_ID_KEY) ?? readLocalStorage(UNIFIED_PARTICIPANT_ID_KEY);
}

export function isOwnParticipant(
  participantId: string | null | undefined,
  localParticipantId: string | null | undefined,
): boolean {
  return Boolean(participantId) && participantId === localParticipantId;
}

/** Whoever has a name and perhaps an id: a stream, a speaker turn, a stored message. */
export interface Participant {
  participantId?: string;
  participantName: string;
}

/** What turns of one speaker have in common, for grouping and colouring. Empty for notices. */
export function participantGroupingKey({ participantId, participantName }: Participant): string {
  return participantId || participantName.trim();
}
