import { setTimeout as sleep } from "node:timers/promises";
import type { Conference } from "../voice/conference";
import type { Participant } from "../voice/participant";
import type { Speaker } from "../voice/streams";
import { type ScriptLanguage, type Sentence, script, type Turn } from "./script";
import { speak, type Utterance, type Voice } from "./speech";

export interface Clock {
  now(): number;
  sleep(ms: number): Promise<unknown>;
}

interface Actor {
  voice: Voice;
  /** In order of preference. Nobody talks a listener's own language, or there would be nothing to translate. */
  languages: ScriptLanguage[];
}

const ACTORS: Record<Turn["speaker"], Actor> = {
  "Nora Lindt": { voice: { pitch: 200, size: 1.15 }, languages: ["de", "en"] },
  "Leo Marín": { voice: { pitch: 112, size: 1 }, languages: ["es", "en"] },
};
/** The voices that read translations to listeners who don't want to hear the speaker's own. */
const READERS = { defaultFemale: { pitch: 228, size: 1.2 }, defaultMale: { pitch: 130, size: 1.06 } };

const ORIGINAL_RATE = 16000;
const TRANSLATED_RATE = 24000;
const CHUNK_MS = 200;
/** Speech is sent this much early, so that a busy moment leaves no hole in it. */
const LEAD_MS = 300;

/** Two people talk with each other in a conference, from the beginning again when they are through, until `signal`. */
export async function converse(
  conference: Conference,
  signal: AbortSignal,
  clock: Clock = { now: Date.now, sleep: (ms) => sleep(ms, undefined, { signal }) },
): Promise<void> {
  const interpreters = new Map<Participant, Interpreter>();
  const interpret = (speaker: Speaker, voice: Voice, sentence: Sentence, spokenAt: number) => {
    for (const participant of conference.participants) {
      if (!interpreters.has(participant)) interpreters.set(participant, new Interpreter(participant, clock));
      interpreters.get(participant)!.say(speaker, voice, sentence, spokenAt);
    }
  };
  try {
    for (;;) {
      for (const turn of script) {
        await takeTurn(conference, turn, interpret, clock);
        // As people do who talk through an interpreter, the next one waits until this one has been heard.
        await Promise.all([...interpreters.values()].map((interpreter) => interpreter.said));
        await clock.sleep(600);
      }
      await clock.sleep(5000);
    }
  } catch (error) {
    if (!signal.aborted) throw error;
  }
}

async function takeTurn(
  conference: Conference,
  { speaker: name, sentences }: Turn,
  interpret: (speaker: Speaker, voice: Voice, sentence: Sentence, spokenAt: number) => void,
  clock: Clock,
): Promise<void> {
  const { voice, languages } = ACTORS[name];
  for (const sentence of sentences) {
    while (!conference.isHeard) await clock.sleep(CHUNK_MS);
    const targets = conference.participants.flatMap(({ streams }) => streams.subscription?.translations ?? []);
    const language = languages.find((it) => !targets.some((target) => primary(target) === it)) ?? languages[0]!;
    const speaker = conference.speaker(name, { language });
    const spokenAt = clock.now();
    const utterance = speak(sentence[language], voice, ORIGINAL_RATE);
    await playInRealTime(utterance, ORIGINAL_RATE, clock, (pcm, atMs) => {
      if (!conference.isHeard) return;
      conference.originalSpeech(name, { pcm, capturedAt: spokenAt + atMs });
      const words = utterance.wordEndsMs.filter((end) => end <= atMs).length;
      if (words === 0) return;
      // A translation stays a few words behind what is being said.
      const translations = translate(sentence, targets, (text) => firstWords(text, Math.max(0, words - 2)));
      conference.begin(name, firstWords(sentence[language], words), translations);
    });
    if (!conference.isHeard) continue;
    conference.say(name, sentence[language], translate(sentence, targets));
    interpret(speaker, voice, sentence, spokenAt);
  }
}

/** Reads the translations to one listener, one after the other. */
class Interpreter {
  said: Promise<void> = Promise.resolve();
  readonly #startedAt: number;

  constructor(
    private readonly participant: Participant,
    private readonly clock: Clock,
  ) {
    this.#startedAt = clock.now();
  }

  say(speaker: Speaker, ownVoice: Voice, sentence: Sentence, spokenAt: number): void {
    const { streams, diduvType } = this.participant;
    const target = streams.subscription?.translatedSpeeches[0];
    if (!target) return;
    const voice = diduvType ? READERS[diduvType] : ownVoice;
    this.said = this.said.then(() => {
      const begins = this.clock.now() - this.#startedAt;
      const utterance = speak(inLanguage(sentence, target), voice, TRANSLATED_RATE);
      return playInRealTime(utterance, TRANSLATED_RATE, this.clock, (pcm, atMs) => {
        const durationMs = pcm.length / 2 / (TRANSLATED_RATE / 1000);
        const plan = { startMs: begins + atMs, durationMs, continuation: atMs > 0 };
        streams.translatedSpeech(speaker, target, { pcm, capturedAt: spokenAt + atMs, plan });
      });
    });
  }
}

/** Hands an utterance over piece by piece, as fast as it is spoken, and returns when it is over. */
async function playInRealTime(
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

const firstWords = (text: string, count: number) => text.split(" ").slice(0, count).join(" ");

const primary = (language: string) => language.split("-")[0]!;

/** The script knows three languages; for all others a marked English text stands in. */
function inLanguage(sentence: Sentence, language: string): string {
  return sentence[primary(language) as ScriptLanguage] ?? `[${language}] ${sentence.en}`;
}

function translate(sentence: Sentence, languages: string[], part = (text: string) => text): Record<string, string> {
  return Object.fromEntries(languages.map((language) => [language, part(inLanguage(sentence, language))]));
}
