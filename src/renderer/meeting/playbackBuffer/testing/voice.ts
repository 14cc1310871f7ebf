import type { VoiceBufferReading } from "../../../audio/playbackState";

/** A voice that plays at its plan's pace, with what a test changes. */
export const voice = (changes: Partial<VoiceBufferReading> = {}): VoiceBufferReading => ({
  id: "ada",
  speaker: "p-ada",
  name: "Ada",
  queueMs: 1200,
  speed: 1,
  lateMs: 0,
  maxSpeed: 1.25,
  underruns: 0,
  gaps: 0,
  droppedMs: 0,
  lastDropAtMs: null,
  lastGapAtMs: null,
  cutMs: 0,
  lastCutAtMs: null,
  lastCutMs: 0,
  staleMs: null,
  segments: [{ ms: 1200, tempo: 1, pending: false }],
  heldMs: 0,
  retiring: false,
  ...changes,
});
