import { readFileSync, statSync } from "node:fs";
import { basename, resolve } from "node:path";
import { asRecord } from "../../common/json";
import type { VcaReplayFrame } from "../../common/meeting";
import { isReplayTime, keepReplayable, REPLAYABLE_VCA_ACTIONS } from "../../common/replay";

/** A recorded meeting, checked and ready to play. */
export interface ReplayFixture {
  name: string;
  events: VcaReplayFrame[];
  /** What else was recorded, by name. */
  ignoredActions: string[];
  /** The first language translated into, or "ORIGINAL". */
  targetLanguage: string;
}

/** Reads a recording. What is wrong with it is raised in words for the developer who named it. */
export function loadReplayFixture(path: string): ReplayFixture {
  const file = resolve(path);
  const stats = statSync(file, { throwIfNoEntry: false });
  if (!stats) throw new Error(`Replay fixture not found: ${path}`);
  if (!stats.isFile()) throw new Error(`Replay fixture is not a regular file: ${path}`);
  const elements: unknown = JSON.parse(readFileSync(file, "utf8"));
  if (!Array.isArray(elements)) throw new Error("Replay fixture must contain an array of events");

  const recorded = readElements(elements);
  const events = recorded.flatMap(({ timefromStart, message }) => {
    const replayable = keepReplayable(message);
    return replayable ? [{ timefromStart, message: replayable }] : [];
  });
  const actions = new Set(recorded.flatMap(({ message }) => Object.keys(message)));
  const languages = events.flatMap(({ message }) => Object.values(message)).map(replayTargetLanguage);
  return {
    name: basename(file),
    events,
    ignoredActions: [...actions].filter((action) => !REPLAYABLE_VCA_ACTIONS.has(action)).sort(),
    targetLanguage: languages.find((language) => language !== null) ?? "ORIGINAL",
  };
}

function readElements(elements: unknown[]): VcaReplayFrame[] {
  let previous = 0;
  return elements.map((element, index) => {
    const { timefromStart, message: value } = asRecord(element) ?? fail(index, "must be an object");
    if (!isReplayTime(timefromStart)) return fail(index, "has an invalid timefromStart");
    if (timefromStart < previous) return fail(index, "is not in timestamp order");
    previous = timefromStart;
    return { timefromStart, message: asRecord(value) ?? fail(index, "has an invalid message") };
  });
}

function fail(index: number, problem: string): never {
  throw new Error(`Replay event ${index} ${problem}`);
}

function replayTargetLanguage(payload: unknown): string | null {
  const { translation, translatedSpeech } = asRecord(payload) ?? {};
  const languages = [translation, translatedSpeech].map((part) => asRecord(part)?.language);
  return languages.find((language): language is string => typeof language === "string" && language !== "") ?? null;
}
