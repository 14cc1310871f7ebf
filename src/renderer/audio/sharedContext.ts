import {
  acquireOutputContext,
  closeOutputContext,
  outputContextState,
  settleRouting,
  suspendOutputContext,
} from "./outputContext";
import { rampGain } from "./ramp";
import workletUrl from "./worklet/index.ts?worker&url";

interface SharedContext {
  context: AudioContext;
  /** Players can be made: the playback processor is loaded, and the context plays on the chosen device. */
  ready: Promise<void>;
}

/** None after the meeting's end, so that players left over rebuild nothing. */
let shared: SharedContext | null = null;
let duckBus: GainNode | null = null;
/** Outlives every context. */
let duckGain = 1;

export function getSharedContext(): SharedContext {
  const context = acquireOutputContext();
  if (shared?.context !== context) shared = { context, ready: prepare(context) };
  return shared;
}

export function hasSharedContext(): boolean {
  return shared !== null;
}

/** Where the original speech of translated speakers goes, to be turned down together. */
export function getDuckBus(context: BaseAudioContext): GainNode {
  if (duckBus?.context === context) return duckBus;
  duckBus = new GainNode(context, { gain: duckGain });
  duckBus.connect(context.destination);
  return duckBus;
}

export function setDuckGain(gain: number, fadeMs = 0): void {
  duckGain = gain;
  if (duckBus) rampGain(duckBus, gain, fadeMs);
}

export function sharedContextState(): AudioContextState | "none" {
  return outputContextState();
}

export function suspendSharedContext(): void {
  suspendOutputContext();
}

/** At the end of a meeting. */
export function closeSharedContext(): void {
  closeOutputContext();
  shared = null;
  duckBus = null;
}

async function prepare(context: AudioContext): Promise<void> {
  await Promise.all([context.audioWorklet.addModule(workletUrl), settleRouting()]);
}
