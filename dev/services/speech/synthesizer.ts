import { phonesOf, type Sound } from "./phones";

export interface Voice {
  /** In Hz. */
  pitch: number;
  /** How much higher than a man's the resonances of this voice lie. */
  size: number;
}

export interface Utterance {
  /** 16-bit little-endian mono. */
  pcm: Buffer;
  durationMs: number;
  /** When each word has been said. */
  wordEndsMs: number[];
}

const BANDWIDTHS = [70, 110, 160, 250];
const CONTROL_MS = 2;

/** Says a text with a small formant synthesizer: hardly to be understood, but a voice with pitch, melody and rhythm. */
export function speak(text: string, voice: Voice, sampleRate: number): Utterance {
  const phones = phonesOf(text);
  const durationMs = phones.reduce((sum, { ms }) => sum + ms, 0);
  const samples = new Float32Array(Math.round((durationMs / 1000) * sampleRate));
  const render = voiceRenderer(voice, sampleRate);
  const asks = text.trimEnd().endsWith("?");
  const wordEndsMs: number[] = [];
  let at = 0;
  for (const phone of phones) {
    const end = at + phone.ms;
    for (let ms = at; ms < end; ms += CONTROL_MS) {
      const from = Math.round((ms / 1000) * sampleRate);
      const to = Math.round((Math.min(ms + CONTROL_MS, end) / 1000) * sampleRate);
      render(samples.subarray(from, to), phone.sound, melody(ms / durationMs, asks) * (phone.stressed ? 1.1 : 1));
    }
    at = end;
    if (phone.endsWord) wordEndsMs.push(at);
  }
  return { pcm: toPcm(samples, sampleRate), durationMs, wordEndsMs };
}

/** Speech falls towards the end of a sentence; a question rises there. */
const melody = (progress: number, asks: boolean) =>
  1.12 - 0.24 * progress + (asks ? 2 * Math.max(0, progress - 0.75) : 0);

/**
 * Writes the next few samples of a sound. Every setting glides towards the sound's own, as a mouth does: without that,
 * the sounds are heard as separate beeps.
 */
function voiceRenderer({ pitch, size }: Voice, sampleRate: number) {
  const glide = (ms: number) => 1 - Math.exp(-CONTROL_MS / ms);
  const tract = BANDWIDTHS.map((bandwidth) => resonator(bandwidth, sampleRate));
  const mouth = resonator(1400, sampleRate);
  const hiss = new Float32Array(Math.ceil((sampleRate * CONTROL_MS) / 1000) + 1);
  const formants = [500, 1500, 2500, 3500];
  let frequency = pitch;
  let wander = 0;
  const state = { phase: 0, voice: 0, noise: 0, lastPulse: 0, lastVowel: 0 };

  return (out: Float32Array, sound: Sound, tone: number) => {
    wander += (Math.random() - 0.5) * 0.01 - wander * 0.05;
    frequency += (pitch * tone * (1 + wander) - frequency) * glide(45);
    let { phase, voice, noise, lastPulse, lastVowel } = state;
    const step = frequency / sampleRate;
    for (let index = 0; index < out.length; index++) {
      voice += (sound.voice - voice) * (400 / sampleRate);
      noise += (sound.noise - noise) * (600 / sampleRate);
      phase += step;
      if (phase >= 1) phase -= 1;
      const pulse = glottis(phase);
      const breath = (Math.random() - 0.5) * 0.02 * pulse;
      out[index] = ((pulse - lastPulse) * (0.025 / step) + breath) * voice;
      hiss[index] = (Math.random() - 0.5) * noise * 0.06;
      lastPulse = pulse;
    }
    for (const [index, target] of [...sound.formants, 3500].entries()) {
      formants[index]! += (target * size - formants[index]!) * glide(18);
      tract[index]!(out, formants[index]!);
    }
    mouth(hiss.subarray(0, out.length), sound.noiseHz ?? 2000);
    for (let index = 0; index < out.length; index++) {
      const vowel = out[index]!;
      // The mouth's opening carries high sounds further than low ones.
      out[index] = vowel - 0.96 * lastVowel + hiss[index]!;
      lastVowel = vowel;
    }
    Object.assign(state, { phase, voice, noise, lastPulse, lastVowel });
  };
}

/** The air that passes the vocal cords in one cycle: they open slowly and close quickly. */
function glottis(phase: number): number {
  if (phase < 0.42) return 0.5 * (1 - Math.cos((Math.PI * phase) / 0.42));
  return phase < 0.6 ? Math.cos((Math.PI * (phase - 0.42)) / 0.36) : 0;
}

/** Lets the neighbourhood of one frequency through. */
function resonator(bandwidth: number, sampleRate: number) {
  const c = -Math.exp((-2 * Math.PI * bandwidth) / sampleRate);
  let state = [0, 0];
  return (samples: Float32Array, frequency: number) => {
    const b = 2 * Math.sqrt(-c) * Math.cos((2 * Math.PI * Math.min(frequency, sampleRate * 0.45)) / sampleRate);
    let [last, beforeLast] = state as [number, number];
    for (let index = 0; index < samples.length; index++) {
      const next = (1 - b - c) * samples[index]! + b * last + c * beforeLast;
      beforeLast = last;
      last = next;
      samples[index] = next;
    }
    state = [last, beforeLast];
  };
}

/** Everyone speaks equally loudly, and a sentence begins and ends without a click. */
function toPcm(samples: Float32Array, sampleRate: number): Buffer {
  let peak = 1e-6;
  for (let index = 0; index < samples.length; index++) peak = Math.max(peak, Math.abs(samples[index]!));
  const fade = sampleRate / 100;
  const pcm = new Int16Array(samples.length);
  for (let index = 0; index < samples.length; index++) {
    const edge = Math.min(1, index / fade, (samples.length - 1 - index) / fade);
    pcm[index] = Math.round((samples[index]! / peak) * edge * 18000);
  }
  return Buffer.from(pcm.buffer);
}
