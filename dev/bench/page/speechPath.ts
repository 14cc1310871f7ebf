import { AudioStreamManager } from "../../../src/renderer/audio/AudioStreamManager";
import { opus } from "../../../src/renderer/audio/testing/speech";
import type { PageMessage, WorkletStatsMessage } from "../../../src/renderer/audio/workletMessages";
import type { OriginalAudioFrame, TranslatedAudioFrame } from "../../../src/renderer/protocol/streams";
import type { Figure } from "../figure";
import { SimulatedClock } from "./simulatedClock";
import { processUsage } from "./usage";

const SPEAKERS = 10;
const PACKET_MS = 20;

/** Stands in for the way to the audio thread: plays at once what it is given, and reports every second. */
class StandInPort {
  static readonly open = new Set<StandInPort>();
  onmessage: ((event: { data: WorkletStatsMessage }) => void) | null = null;

  constructor() {
    StandInPort.open.add(this);
  }

  postMessage(message: PageMessage): void {
    if (message.type === "close") StandInPort.open.delete(this);
  }

  report(): void {
    const counters = { underruns: 0, gaps: 0, droppedFrames: 0, lastDropAtMs: null, lastGapAtMs: null, segments: [] };
    const data = {
      type: "stats",
      atMs: Date.now(),
      queueFrames: 0,
      speed: 1,
      lateMs: 0,
      maxSpeed: 1,
      ...counters,
    } as const;
    this.onmessage?.({ data });
  }
}

class StandInProcessor extends GainNode {
  readonly port = new StandInPort();

  constructor(context: AudioContext) {
    super(context);
  }
}

/** Ten people talk at once, and each is translated. Every minute they begin a new stream. */
class Meeting {
  readonly #clock = new SimulatedClock();
  readonly #manager: AudioStreamManager;
  #elapsedMs = 0;

  constructor(private readonly packets: string[]) {
    // In the application the log leaves the page; here the console would keep it.
    Object.assign(globalThis, { AudioWorkletNode: StandInProcessor, desktopAPI: { logEntry: () => {} } });
    this.#clock.install();
    this.#manager = new AudioStreamManager({ spokenLanguage: "de" });
  }

  async talk(seconds: number): Promise<void> {
    const end = this.#elapsedMs + seconds * 1000;
    for (; this.#elapsedMs < end; this.#elapsedMs += PACKET_MS) {
      const feeds: Promise<void>[] = [];
      for (let speaker = 0; speaker < SPEAKERS; speaker++) feeds.push(...this.#say(speaker));
      await Promise.all(feeds);
      this.#clock.advance(PACKET_MS);
      if (this.#elapsedMs % 1000 === 0) for (const port of StandInPort.open) port.report();
    }
  }

  #say(speaker: number): Promise<void>[] {
    const streamId = `${speaker}-${Math.floor(this.#elapsedMs / 60_000)}`;
    const opusRawPackets = [this.packets[(this.#elapsedMs / PACKET_MS) % this.packets.length]!];
    const common = { streamId, sequence: 0, data: "", opusRawPackets, wsReceiveTimeMs: Date.now() };
    const original: OriginalAudioFrame = {
      kind: "original-audio",
      audioStreamId: streamId,
      internalParticipantId: `${speaker}`,
      ...common,
    };
    const translated: TranslatedAudioFrame = {
      kind: "translated-audio",
      audioStreamId: `${streamId}-de`,
      translatedSpeechStreamId: `${streamId}-de`,
      translationStreamId: streamId,
      targetLanguage: "de",
      internalParticipantId: `${speaker}`,
      ...common,
    };
    return [this.#manager.feedOriginalAudio(original), this.#manager.feedTranslatedAudio(translated)];
  }
}

/** What a busy meeting costs the page, and whether it costs more the longer it lasts. */
export default async function measure(): Promise<Figure[]> {
  const meeting = new Meeting(await opus(200, 5000));
  const start = await processUsage();
  await meeting.talk(60);
  const first = await processUsage();
  await meeting.talk(9 * 60);
  const tenth = await processUsage();
  await meeting.talk(20 * 60);
  const thirtieth = await processUsage();
  return [
    { name: "10 speakers, each translated: one second", value: (first.cpuMs - start.cpuMs) / 60, unit: "ms" },
    { name: "10 speakers, each translated: memory after 1 minute", value: first.megabytes, unit: "MB" },
    { name: "10 speakers, each translated: memory after 10 minutes", value: tenth.megabytes, unit: "MB" },
    { name: "memory after 30 minutes beside 10", value: thirtieth.megabytes / tenth.megabytes, unit: "×", budget: 1.1 },
  ];
}
