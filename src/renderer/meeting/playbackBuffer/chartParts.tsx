import { useTranslation } from "react-i18next";
import { EVENT_COLOR, EventMark, eventKind, sampleEvent } from "./chartEvents";
import { BASELINE, EVENTS_Y, HEIGHT, LEFT, type Plot, queueY, TOP } from "./chartGeometry";
import { LIMIT_S } from "./figures";
import type { VoiceHistory } from "./history";

const BAR_COLOR = "var(--oui-color-chart-status-info)";

interface MarksProps {
  history: VoiceHistory;
  nowMs: number;
  plot: Plot;
}

export function Axes({ plot: { right, width } }: { plot: Plot }) {
  const { t } = useTranslation();
  const middle = (LEFT + right) / 2;
  const labels: [number, number, "start" | "middle" | "end", string][] = [
    [LEFT - 4, TOP + 3, "end", t("playbackBuffer.chart.seconds", { seconds: LIMIT_S })],
    [LEFT - 4, BASELINE + 3, "end", t("playbackBuffer.chart.seconds", { seconds: 0 })],
    [right, TOP - 4, "end", t("playbackBuffer.chart.limit", { limit: LIMIT_S })],
    [middle, HEIGHT - 3, "middle", t("playbackBuffer.chart.xTitle")],
    [LEFT, HEIGHT - 3, "start", t("playbackBuffer.chart.start")],
    [width, HEIGHT - 3, "end", t("playbackBuffer.chart.now")],
  ];
  return (
    <>
      <line className="__axis" x1={LEFT} x2={right} y1={BASELINE} y2={BASELINE} />
      <line className="__axis" x1={LEFT} x2={right} y1={TOP} y2={TOP} strokeDasharray="3 3" />
      {labels.map(([x, y, anchor, text]) => (
        <text key={text} x={x} y={y} textAnchor={anchor}>
          {text}
        </text>
      ))}
    </>
  );
}

export function Bars({ history, nowMs, plot }: MarksProps) {
  const samples = history.filter((sample) => sample !== null && sample.queueMs > 0);
  return samples.map((sample) => {
    const y = queueY(sample!.queueMs);
    return (
      <rect
        key={sample!.atMs}
        x={(plot.x(nowMs - sample!.atMs) - plot.barWidth / 2).toFixed(1)}
        y={y.toFixed(1)}
        width={plot.barWidth.toFixed(1)}
        height={(BASELINE - y).toFixed(1)}
        fill={eventKind(sample!) === "drop" ? EVENT_COLOR.drop : BAR_COLOR}
      />
    );
  });
}

export function EventMarks({ history, nowMs, plot }: MarksProps) {
  const { t } = useTranslation();
  return history.map((sample) => {
    const event = sample && sampleEvent(sample, t);
    if (!event) return null;
    const x = plot.x(nowMs - sample.atMs);
    return <EventMark key={sample.atMs} kind={event.kind} x={x} y={EVENTS_Y} title={event.text} />;
  });
}

export const HoverLine = ({ x }: { x: number }) => (
  <line className="__hover-line" x1={x} x2={x} y1={TOP} y2={BASELINE} />
);
