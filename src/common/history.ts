import type { VcaCell } from "./environments";
import type { MeetingPlatform } from "./meeting";

/** One past meeting. */
export interface MeetingHistoryEntry {
  id?: string;
  /** The conference id: the platform's prefix, a colon and the meeting number. */
  cid: string;
  platform: MeetingPlatform;
  startedAt: number;
  endedAt: number;
  durationSeconds: number;
  /** A target-language key, or "ORIGINAL". */
  targetLanguage: string;
  hadError: boolean;
  title?: string;
  meetingUrl?: string;
  cell?: VcaCell;
  expiresAt?: number;
}

/** One stored speaker turn, or a notice. */
export interface TranscriptMessage {
  participantName: string;
  text: string;
  originalText?: string;
  originalLanguage?: string;
  translatedLanguage?: string;
  timestamp: number;
  streamId?: string;
  streamOffset?: number;
  originStreamId?: string;
  isOwn?: true;
  kind?: "notice";
}

export interface MeetingTranscript {
  version: 2;
  cid: string;
  id?: string;
  savedAt: number;
  targetLanguage: string;
  messages: TranscriptMessage[];
}
