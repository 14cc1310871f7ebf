import type { TFunction } from "i18next";
import { seconds } from "./figures";
import type { BufferHistorySample } from "./history";

/** In the order in which the legend names them. */
export const EVENT_COLOR = {
  drop: "var(--oui-color-chart-status-danger)",
  gap: "var(--oui-color-text-warning-muted)",
};

export type EventKind = keyof typeof EVENT_COLOR;

export function eventKind({ droppedDeltaMs, cutDeltaMs, gapped }: BufferHistorySample): EventKind | null {
  if (droppedDeltaMs > 0 || cutDeltaMs > 0) return "drop";
  return gapped ? "gap" : null;
}

/** What a sample's mark stands for, in words. */
export function sampleEvent(sample: BufferHistorySample, t: TFunction): { kind: EventKind; text: string } | null {
  const kind = eventKind(sample);
  if (kind !== "drop") return kind && { kind, text: t("playbackBuffer.chart.gap") };
  const { droppedDeltaMs: dropped, cutDeltaMs: cut } = sample;
  const texts = [
    dropped > 0 && t("playbackBuffer.chart.drop", { seconds: seconds(dropped) }),
    cut > 0 && t("playbackBuffer.chart.cut", { seconds: seconds(cut) }),
  ];
  return { kind, text: texts.filter(Boolean).join(" · ") };
}

/** A cross for lost audio, a diamond for a gap. */
export function EventMark({ kind, x, y, title }: { kind: EventKind; x: number; y: number; title?: string }) {
  const shape = kind === "drop" ? "M-2.5-2.5 2.5 2.5M-2.5 2.5 2.5-2.5" : "M0-3 3 0 0 3-3 0Z";
  const color = EVENT_COLOR[kind];
  return (
    <path
      d={shape}
      transform={`translate(${x.toFixed(1)} ${y})`}
      stroke={color}
      strokeWidth={1.5}
      fill={kind === "gap" ? color : "none"}
    >
      {title && <title>{title}</title>}
    </path>
  );
}
