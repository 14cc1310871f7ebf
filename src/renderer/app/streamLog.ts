import { desktop } from "../desktop";
import { log } from "../observability/log";
import { eventBus } from "../page/eventBus";

interface StreamPart {
  streamId?: unknown;
  language?: unknown;
  detectedLanguage?: unknown;
  targetLanguage?: unknown;
}

const KINDS = [
  ["transcription", "transcription"],
  ["translation", "translation"],
  ["translatedSpeech", "translated-speech"],
  ["originalSpeech", "original-speech"],
] as const;

/** What the log tells of a subtitle stream: never its text. */
export function subtitleStreamInfo(payload: unknown) {
  const parts = (payload ?? {}) as Record<string, StreamPart | undefined>;
  const [key, kind] = KINDS.find(([name]) => parts[name]) ?? [null, "unknown"];
  const part = key === null ? undefined : parts[key];
  return {
    kind,
    streamId: part?.streamId,
    language: part?.language ?? part?.detectedLanguage ?? part?.targetLanguage,
  };
}

function forward(message: unknown): void {
  try {
    desktop()?.forwardVcaMessage(JSON.stringify(message));
  } catch {
    // The subtitles in the overlay must not cost those in this window.
  }
}

/** Logs the meeting's subtitle streams and hands each message on to the subtitle overlay. */
export function followSubtitleStreams(): () => void {
  const listeners: [event: string, listener: (payload?: unknown) => void][] = [
    ["vca.subtitle.created", (payload) => log.info("Sub", "stream created", subtitleStreamInfo(payload))],
    [
      "vca.subtitle.data",
      (payload) =>
        log.debug("Sub", "stream data", {
          ...subtitleStreamInfo(payload),
          payloadBytes: JSON.stringify(payload).length,
        }),
    ],
    ["vca.subtitle.finished", (payload) => log.info("Sub", "stream finished", subtitleStreamInfo(payload))],
    ["vca.message", forward],
  ];
  for (const [event, listener] of listeners) eventBus.on(event, listener);
  return () => {
    for (const [event, listener] of listeners) eventBus.off(event, listener);
  };
}
