import type { TFunction } from "i18next";
import { useTranslation } from "react-i18next";
import { type PlaybackState, recentCut, recentFifoDrop, type VoiceBufferReading } from "../../audio/playbackState";
import { Text } from "../../design-system";
import { seconds, speedText } from "./figures";

const NOTICEABLE_SPEED = 1.005;

interface SentenceProps {
  voice: VoiceBufferReading;
  state: PlaybackState;
  nowMs: number;
}

/** Says in words what a voice is doing, and why it plays at its speed. */
export function Sentence({ voice, state, nowMs }: SentenceProps) {
  const { t } = useTranslation();
  const lost = voice.staleMs === null ? lossLines(voice, state, nowMs, t) : [];
  return (
    <Text variant="xsmall" className="whitespace-pre-line">
      {lost.length > 0 && <span className="__lost">{`${lost.join("\n")}\n`}</span>}
      {playingLines(voice, t).join("\n")}
    </Text>
  );
}

function lossLines(voice: VoiceBufferReading, state: PlaybackState, nowMs: number, t: TFunction): string[] {
  const isDropping = state === "dropping";
  return [
    isDropping && recentFifoDrop(voice, nowMs) && t("playbackBuffer.dropped", { seconds: seconds(voice.droppedMs) }),
    isDropping && recentCut(voice, nowMs) && t("playbackBuffer.cut", { seconds: seconds(voice.cutMs) }),
    state === "gaps" && t("playbackBuffer.gapped", { count: voice.gaps }),
  ].filter((line) => line !== false);
}

function playingLines(voice: VoiceBufferReading, t: TFunction): string[] {
  const { staleMs, heldMs, queueMs } = voice;
  if (staleMs !== null) return [t("playbackBuffer.stale", { seconds: Math.round(staleMs / 1000) })];
  const held = heldMs > 0 ? [t("playbackBuffer.held", { seconds: seconds(heldMs) })] : [];
  if (queueMs === 0) return heldMs > 0 ? held : [t("playbackBuffer.idle")];
  return [...held, `${t("playbackBuffer.waiting", { seconds: seconds(queueMs) })} · ${howItPlays(voice, t)}`];
}

function howItPlays(voice: VoiceBufferReading, t: TFunction): string {
  const [oldest] = voice.segments;
  const speed = speedText(voice.speed);
  if (!oldest) return t("playbackBuffer.appOnly", { speed });
  if (oldest.tempo === null) return t(`playbackBuffer.${oldest.pending ? "appPending" : "appNoTiming"}`, { speed });
  const plays = t("playbackBuffer.playsAt", { speed: speedText(voice.speed * oldest.tempo) });
  return `${plays} — ${reasons(voice, oldest.tempo, t).join(" + ") || t("playbackBuffer.normalSpeed")}`;
}

function reasons({ speed, lateMs }: VoiceBufferReading, tempo: number, t: TFunction): string[] {
  const backend = tempo > NOTICEABLE_SPEED ? [t("playbackBuffer.backend", { tempo: speedText(tempo) })] : [];
  if (speed <= NOTICEABLE_SPEED) return backend;
  const app = lateMs === null ? "app" : lateMs >= 0 ? "appBehind" : "appAhead";
  const figures = { speed: speedText(speed), seconds: seconds(Math.abs(lateMs ?? 0)) };
  return [...backend, t(`playbackBuffer.${app}`, figures)];
}
