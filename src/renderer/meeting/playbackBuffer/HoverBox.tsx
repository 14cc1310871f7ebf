import { useTranslation } from "react-i18next";
import { sampleEvent } from "./chartEvents";
import type { Plot } from "./chartGeometry";
import { seconds, speedText } from "./figures";
import type { BufferHistorySample } from "./history";

const MINUS = "\u2212";

interface HoverBoxProps {
  sample: BufferHistorySample;
  nowMs: number;
  plot: Plot;
}

export function HoverBox({ sample, nowMs, plot }: HoverBoxProps) {
  const { t } = useTranslation();
  const ageMs = nowMs - sample.atMs;
  const when =
    ageMs < 500
      ? t("playbackBuffer.chart.now")
      : t("playbackBuffer.chart.seconds", { seconds: `${MINUS}${Math.round(ageMs / 1000)}` });
  const figures = { when, seconds: seconds(sample.queueMs), speed: speedText(sample.rate) };
  const text = t(`playbackBuffer.chart.${sample.rate > 0 ? "tooltip" : "tooltipNoSpeed"}`, figures);
  // Held off the ends, where it would reach beyond the panel.
  const left = Math.min(80, Math.max(20, (plot.x(ageMs) / plot.width) * 100));
  return (
    <div role="tooltip" className="__hover-box" style={{ left: `${left}%` }}>
      {[text, sampleEvent(sample, t)?.text].filter(Boolean).join(" · ")}
    </div>
  );
}
