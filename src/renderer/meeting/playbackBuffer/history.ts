import type { VoiceBufferReading } from "../../audio/playbackState";

/** How far back the panel looks. */
export const HISTORY_MS = 60_000;
/** Audio that was cut so shortly before a voice's first sample was cut for that voice. */
const NEW_DIDUV_CUT_MS = 2000;
const HOVER_REACH_MS = 500;

/** One voice at one reading. */
export interface BufferHistorySample {
  atMs: number;
  queueMs: number;
  /** How fast the voice plays in all, 0 when that is unknown. */
  rate: number;
  droppedMs: number;
  cutMs: number;
  gaps: number;
  /** What was lost since the sample before. */
  droppedDeltaMs: number;
  cutDeltaMs: number;
  gapped: boolean;
}

/** An empty slot stands for a reading without fresh figures. */
export type VoiceHistory = readonly (BufferHistorySample | null)[];
export type BufferHistory = ReadonlyMap<string, VoiceHistory>;

/** A counter that went down was reset: all it says is new. */
const grew = (before: number, now: number) => (now < before ? now : now - before);

function sampleOf(voice: VoiceBufferReading, nowMs: number, before: BufferHistorySample | undefined) {
  const { queueMs, droppedMs, cutMs, gaps, lastCutAtMs, lastCutMs, speed, segments } = voice;
  const isOwnCut = lastCutAtMs !== null && nowMs - lastCutAtMs <= NEW_DIDUV_CUT_MS;
  return {
    atMs: nowMs,
    queueMs,
    rate: speed * (segments[0]?.tempo ?? 0),
    droppedMs,
    cutMs,
    gaps,
    droppedDeltaMs: before ? grew(before.droppedMs, droppedMs) : 0,
    cutDeltaMs: before ? grew(before.cutMs, cutMs) : isOwnCut ? lastCutMs : 0,
    gapped: before !== undefined && grew(before.gaps, gaps) > 0,
  };
}

/** The history with one more reading. A voice that has gone leaves it a minute after its last fresh sample. */
export function appendSamples(
  history: BufferHistory,
  voices: readonly VoiceBufferReading[],
  nowMs: number,
): BufferHistory {
  const next = new Map<string, VoiceHistory>();
  for (const id of new Set([...history.keys(), ...voices.map((voice) => voice.id)])) {
    const old = history.get(id) ?? [];
    const voice = voices.find((other) => other.id === id && other.staleMs === null);
    const before = old.findLast((sample) => sample !== null) ?? undefined;
    const all = [...old, voice ? sampleOf(voice, nowMs, before) : null];
    const recent = all.filter((sample) => !sample || nowMs - sample.atMs <= HISTORY_MS);
    const first = recent.findIndex((sample) => sample !== null);
    if (first >= 0) next.set(id, recent.slice(first));
  }
  return next;
}

/** The sample that a pointer over the chart means, `ageMs` ago. Beyond the data and in its holes there is none. */
export function nearestSample(history: VoiceHistory, nowMs: number, ageMs: number): BufferHistorySample | null {
  const distance = (sample: BufferHistorySample) => Math.abs(nowMs - sample.atMs - ageMs);
  const samples = history.filter((sample) => sample !== null);
  const [first, ...others] = samples;
  if (!first) return null;
  const nearest = others.reduce((best, next) => (distance(next) < distance(best) ? next : best), first);
  if (distance(nearest) <= HOVER_REACH_MS) return nearest;
  const towardsPointer = nowMs - nearest.atMs > ageMs ? 1 : -1;
  return history[history.indexOf(nearest) + towardsPointer] ? nearest : null;
}
