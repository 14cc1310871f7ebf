import { CHUNK_MS, type Clock, sayOriginal, sayTranslated } from "../speech/realTime";
import type { Voice } from "../speech/synthesizer";
import type { Conference } from "../voice/conference";
import type { Participant } from "../voice/participant";
import type { Speaker } from "../voice/streams";
import { type ScriptLanguage, type Sentence, script, type Turn } from "./script";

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

/** An interpreter begins while the speaker is still talking. */
const INTERPRETER_DELAY_MS = 1500;

/** Two people talk with each other in a conference, and from the beginning again when they are through. */
export async function converse(conference: Conference, clock: Clock): Promise<never> {
  const interpreters = new Map<Participant, Interpreter>();
  for (;;) {
    for (const turn of script) {
      await takeTurn(conference, turn, interpreters, clock);
      // As people do who talk through an interpreter, the next one waits until this one has been heard.
      await Promise.all([...interpreters.values()].map(({ done }) => done));
      await clock.sleep(600);
    }
    await clock.sleep(5000);
  }
}

async function takeTurn(
  conference: Conference,
  { speaker: name, sentences }: Turn,
  interpreters: Map<Participant, Interpreter>,
  clock: Clock,
): Promise<void> {
  const { voice, languages } = ACTORS[name];
  for (const sentence of sentences) {
    // Who has just joined says a moment later what to hear, and would miss the first sentence.
    while (!conference.listeners.some(({ streams }) => streams.subscription)) await clock.sleep(CHUNK_MS);
    // A listener may change the language in the middle of a sentence.
    const targets = () => conference.listeners.flatMap(({ streams }) => streams.subscription?.translations ?? []);
    const language = languages.find((it) => !targets().some((target) => primary(target) === it)) ?? languages[0]!;
    const speaker = conference.speaker(name, { language });
    for (const participant of conference.listeners) {
      if (!interpreters.has(participant)) interpreters.set(participant, new Interpreter(participant, clock));
      interpreters.get(participant)!.interpret(speaker, voice, sentence);
    }
    const listeners = () => conference.listeners.map(({ streams }) => streams);
    await sayOriginal(listeners, speaker, sentence[language], voice, clock, (words) => {
      if (conference.listeners.length === 0) return;
      // A translation stays a few words behind what is being said.
      const translations = translate(sentence, targets(), (text) => firstWords(text, Math.max(0, words - 2)));
      conference.begin(name, firstWords(sentence[language], words), translations);
    });
    if (conference.listeners.length > 0) conference.say(name, sentence[language], translate(sentence, targets()));
  }
}

/** Reads the translations to one listener, one after the other. */
class Interpreter {
  done: Promise<void> = Promise.resolve();

  constructor(
    private readonly participant: Participant,
    private readonly clock: Clock,
  ) {}

  interpret(speaker: Speaker, ownVoice: Voice, sentence: Sentence): void {
    const { streams, diduvType } = this.participant;
    const target = streams.subscription?.translatedSpeeches[0];
    if (!target) return;
    const voice = diduvType ? READERS[diduvType] : ownVoice;
    const text = inLanguage(sentence, target);
    const spokenAt = this.clock.now();
    this.done = this.done.then(async () => {
      await this.clock.sleep(Math.max(0, spokenAt + INTERPRETER_DELAY_MS - this.clock.now()));
      await sayTranslated(streams, speaker, target, text, voice, this.clock, spokenAt);
    });
  }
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
