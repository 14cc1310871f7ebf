import type { Page } from "playwright-core";

/** What a test hears of a page. */
interface Ear {
  ear?: AnalyserNode;
}

/** Listens to what the page plays from its next meeting on. */
export async function listenTo(page: Page): Promise<void> {
  await page.evaluate(() => {
    const connect = AudioNode.prototype.connect as (this: AudioNode, target: AudioNode | AudioParam) => AudioNode;
    function connectWithEar(this: AudioNode, target: AudioNode | AudioParam): AudioNode {
      const { context } = this;
      if (target === context.destination) {
        const ears = window as Ear;
        if (ears.ear?.context !== context) ears.ear = new AnalyserNode(context, { fftSize: 8192 });
        connect.call(this, ears.ear);
      }
      return connect.call(this, target);
    }
    AudioNode.prototype.connect = connectWithEar as AudioNode["connect"];
  });
}

/** The pitch in Hz that is loudest at the moment; null in silence. */
export function pitchOf(page: Page): Promise<number | null> {
  return page.evaluate(() => {
    const { ear } = window as Ear;
    if (ear?.context.state !== "running") return null;
    const levels = new Float32Array(ear.frequencyBinCount);
    ear.getFloatFrequencyData(levels);
    const loudest = levels.indexOf(Math.max(...levels));
    const isAudible = levels[loudest]! > -60;
    return isAudible ? (loudest * ear.context.sampleRate) / ear.fftSize : null;
  });
}

/** A plain tone, as the voice backend sends speech. */
export function tone(hz: number, ms: number, sampleRate: number): Buffer {
  const samples = Int16Array.from(
    { length: (ms * sampleRate) / 1000 },
    (_, i) => 12_000 * Math.sin((2 * Math.PI * hz * i) / sampleRate),
  );
  return Buffer.from(samples.buffer);
}
