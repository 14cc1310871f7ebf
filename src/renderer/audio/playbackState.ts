import { TRANSLATED_PLAYBACK_MAX_BUFFER_MS } from "./speakerStream";

const DROP_RECENT_MS = 5000;
const GAP_RECENT_MS = 2000;
const ALMOST_FULL = 0.8;
const CATCHING_UP_SPEED = 1.005;

/** One translated voice as it stands. Times are milliseconds, and null where nothing happened yet. */
export interface VoiceBufferReading {
  id: string;
  /** The speaker's participant id, or the stream's id while that is unknown. */
  speaker: string;
  name: string;
  queueMs: number;
  speed: number;
  lateMs: number | null;
  maxSpeed: number;
  underruns: number;
  gaps: number;
  droppedMs: number;
  lastDropAtMs: number | null;
  lastGapAtMs: number | null;
  /** Audio thrown away when the speaker's voice changed. */
  cutMs: number;
  lastCutAtMs: number | null;
  lastCutMs: number;
  /** The age of the last report, once it is too old to trust. */
  staleMs: number | null;
  segments: { ms: number; tempo: number | null; pending: boolean }[];
  heldMs: number;
  /** The voice plays out for a newer one. */
  retiring: boolean;
}

/** From best to worst. */
export const PLAYBACK_STATES = [
  "idle",
  "stale",
  "normal",
  "catchingUp",
  "almostFull",
  "holding",
  "gaps",
  "dropping",
] as const;

export type PlaybackState = (typeof PLAYBACK_STATES)[number];

const isRecent = (atMs: number | null, now: number, withinMs: number) => atMs !== null && now - atMs < withinMs;

export function recentFifoDrop({ lastDropAtMs }: Pick<VoiceBufferReading, "lastDropAtMs">, now: number): boolean {
  return isRecent(lastDropAtMs, now, DROP_RECENT_MS);
}

export function recentCut({ lastCutAtMs }: Pick<VoiceBufferReading, "lastCutAtMs">, now: number): boolean {
  return isRecent(lastCutAtMs, now, DROP_RECENT_MS);
}

export function playbackState(voice: VoiceBufferReading, now: number): PlaybackState {
  if (voice.staleMs !== null) return "stale";
  if (recentFifoDrop(voice, now) || recentCut(voice, now)) return "dropping";
  if (isRecent(voice.lastGapAtMs, now, GAP_RECENT_MS)) return "gaps";
  if (voice.heldMs > 0) return "holding";
  if (voice.queueMs === 0) return "idle";
  if (voice.queueMs >= ALMOST_FULL * TRANSLATED_PLAYBACK_MAX_BUFFER_MS) return "almostFull";
  return voice.speed > CATCHING_UP_SPEED ? "catchingUp" : "normal";
}

export function worstPlaybackState(voices: readonly VoiceBufferReading[], now: number): PlaybackState {
  const ranks = voices.map((voice) => PLAYBACK_STATES.indexOf(playbackState(voice, now)));
  return PLAYBACK_STATES[Math.max(0, ...ranks)]!;
}
