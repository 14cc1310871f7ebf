import { useEffect, useState } from "react";
import { type PlaybackBufferReading, readPlaybackBuffer } from "../../audio/PlaybackBufferTracker";
import { appendSamples, type BufferHistory } from "./history";

const POLL_INTERVAL_MS = 1000;

export interface BufferPanelReading {
  /** Null while no translated speech can play. */
  buffer: PlaybackBufferReading | null;
  nowMs: number;
  history: BufferHistory;
}

const NOTHING: BufferPanelReading = { buffer: null, nowMs: 0, history: new Map() };

/** Reads once a second how far each translated voice has got. No timer runs while it isn't enabled. */
export function usePlaybackBuffer(enabled: boolean): BufferPanelReading {
  const [reading, setReading] = useState(NOTHING);
  useEffect(() => {
    if (!enabled) return;
    let history = NOTHING.history;
    const read = () => {
      const buffer = readPlaybackBuffer();
      const nowMs = Date.now();
      history = buffer ? appendSamples(history, buffer.voices, nowMs) : NOTHING.history;
      setReading({ buffer, nowMs, history });
    };
    read();
    const timer = setInterval(read, POLL_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [enabled]);
  return reading;
}
