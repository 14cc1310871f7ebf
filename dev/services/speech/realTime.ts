import { setTimeout as sleep } from "node:timers/promises";
import { type ListenerStreams, ORIGINAL_RATE, type Speaker, TRANSLATED_RATE } from "../voice/streams";
import { speak, type Utterance, type Voice } from "./synthesizer";

export interface Clock {
  now(): number;
  sleep(ms: number): Promise<unknown>;
}

/** The real time. Whoever sleeps when the signal comes never wakes: what it was doing is over. */
export const clockUntil = (signal?: AbortSignal): Clock => ({
  now: Date.now,
  sleep: (ms) => sleep(ms, undefined, { signal }).catch(() => new Promise(() => {})),
});

export const CHUNK_MS = 200;
/** Speech is sent this much early, so that a busy moment leaves no hole in it. */
const LEAD_MS = 300;

/** Says a text to listeners as it is spoken in the meeting. `heard` follows it: the number of words, whenever it grows. */
export async function sayOriginal(
  listeners: () => ListenerStreams[],
  speaker: Speaker,
  text: string,
  voice: Voice,
  clock: Clock,
  heard: (words: number) => void = () => {},
): Promise<void> {
  const utterance = speak(text, voice, ORIGINAL_RATE);
  const spokenAt = clock.now();
  let words = 0;
  await inRealTime(utterance, ORIGINAL_RATE, clock, (pcm, atMs) => {
    for (const streams of listeners()) streams.originalSpeech(speaker, { pcm, capturedAt: spokenAt + atMs });
    const wordsNow = utterance.wordEndsMs.filter((end) => end <= atMs).length;
    if (wordsNow > words) heard(wordsNow);
    words = wordsNow;
  });
}

/** Reads a translation to one listener. `spokenAt` is when the original was said. */
export async function sayTranslated(
  streams: ListenerStreams,
  speaker: Speaker,
  language: string,
  text: string,
  voice: Voice,
  clock: Clock,
  spokenAt = clock.now(),
): Promise<void> {
  const begins = clock.now();
  await inRealTime(speak(text, voice, TRANSLATED_RATE), TRANSLATED_RATE, clock, (pcm, atMs) => {
    const durationMs = pcm.length / 2 / (TRANSLATED_RATE / 1000);
    const plan = { startMs: begins + atMs, durationMs, continuation: atMs > 0 };
    streams.translatedSpeech(speaker, language, { pcm, capturedAt: spokenAt + atMs, plan });
  });
}

/** Hands an utterance over piece by piece, as fast as it is spoken, and returns when it is over. */
async function inRealTime(
  { pcm, durationMs }: Utterance,
  sampleRate: number,
  clock: Clock,
  send: (pcm: Buffer, atMs: number) => void,
): Promise<void> {
  const startedAt = clock.now();
  const until = (ms: number) => clock.sleep(Math.max(0, startedAt + ms - clock.now()));
  const bytesPerMs = (sampleRate / 1000) * 2;
  for (let atMs = 0; atMs < durationMs; atMs += CHUNK_MS) {
    await until(atMs - LEAD_MS);
    send(pcm.subarray(atMs * bytesPerMs, (atMs + CHUNK_MS) * bytesPerMs), atMs);
  }
  await until(durationMs);
}
