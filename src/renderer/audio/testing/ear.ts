/** Hears what a page plays: everything that reaches the output of its audio contexts. */

const RECORDER = `registerProcessor("recorder", class extends AudioWorkletProcessor {
  process([[samples]]) {
    if (samples) this.port.postMessage(samples);
    return true;
  }
})`;

const WINDOW_MS = 20;
/** A tone of less than this counts as silence. */
const AUDIBLE = 0.002;

let samples: Float32Array[] = [];
let sampleRate = 0;
let newest: AudioContext | undefined;

/** Plays like any other, with a gain before its output that can be tapped. */
class HeardContext extends AudioContext {
  readonly #output: GainNode;

  constructor(options?: AudioContextOptions) {
    super(options);
    sampleRate = this.sampleRate;
    // What the context before it played may still be on its way from the audio thread.
    newest = this;
    forget();
    this.#output = new GainNode(this);
    this.#output.connect(super.destination);
    void this.#record();
  }

  override get destination(): AudioDestinationNode {
    return this.#output as unknown as AudioDestinationNode;
  }

  async #record(): Promise<void> {
    await this.audioWorklet.addModule(URL.createObjectURL(new Blob([RECORDER], { type: "text/javascript" })));
    const recorder = new AudioWorkletNode(this, "recorder", { numberOfOutputs: 0 });
    recorder.port.onmessage = ({ data }) => {
      if (newest === this) samples.push(data);
    };
    this.#output.connect(recorder);
  }
}

/** Listens to the contexts that are made from now on. */
export function listen(): void {
  globalThis.AudioContext = HeardContext;
}

/** Drops what was heard so far. */
export function forget(): void {
  samples = [];
}

/** How loud each of the tones is now: the loudest of the last 100 ms. */
export function levels(...pitches: number[]): number[] {
  const recent = windows().slice(-100 / WINDOW_MS);
  return pitches.map((hz) => Math.max(0, ...recent.map((window) => toneLevel(window, hz))));
}

/** What was heard since `forget`, tone after tone without the silence between them: each one's pitch and how long it lasted. */
export function heard(...pitches: number[]): { hz: number; ms: number }[] {
  const stretches: { hz: number; ms: number }[] = [];
  for (const window of windows()) {
    const hz = pitches.reduce((a, b) => (toneLevel(window, b) > toneLevel(window, a) ? b : a));
    if (toneLevel(window, hz) < AUDIBLE) continue;
    const last = stretches.at(-1);
    if (last?.hz === hz) last.ms += WINDOW_MS;
    else stretches.push({ hz, ms: WINDOW_MS });
  }
  // Where a tone breaks off, one window may hold any pitch.
  return stretches.filter(({ ms }) => ms > WINDOW_MS);
}

/** What part of the sound is that one tone: 1 when nothing else is heard. */
export function purity(hz: number): number {
  const all = windows();
  const energy = (window: Float32Array) => window.reduce((sum, value) => sum + value * value, 0) / window.length;
  const total = all.reduce((sum, window) => sum + energy(window), 0);
  return all.reduce((sum, window) => sum + toneLevel(window, hz) ** 2 / 2, 0) / total;
}

function windows(): Float32Array[] {
  const all = Float32Array.from(samples.flatMap((block) => [...block]));
  const length = Math.round((sampleRate * WINDOW_MS) / 1000);
  return Array.from({ length: Math.floor(all.length / length) }, (_, i) => all.subarray(i * length, (i + 1) * length));
}

/** Fades the window in and out, so that a loud tone doesn't sound along in quiet ones beside it. */
function toneLevel(window: Float32Array, hz: number): number {
  let re = 0;
  let im = 0;
  for (let i = 0; i < window.length; i++) {
    const angle = (2 * Math.PI * hz * i) / sampleRate;
    const value = window[i]! * (1 - Math.cos((2 * Math.PI * i) / window.length));
    re += value * Math.cos(angle);
    im += value * Math.sin(angle);
  }
  return (2 * Math.hypot(re, im)) / window.length;
}
