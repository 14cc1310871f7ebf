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

/** One shape for all bars of a colour: an element for each would cost every tick more than a frame with many voices. */
export function Bars({ history, nowMs, plot }: MarksProps) {
  const shapes = { [BAR_COLOR]: "", [EVENT_COLOR.drop]: "" };
  for (const sample of history) {
    if (!sample || sample.queueMs <= 0) continue;
    const left = (plot.x(nowMs - sample.atMs) - plot.barWidth / 2).toFixed(1);
    const color = eventKind(sample) === "drop" ? EVENT_COLOR.drop : BAR_COLOR;
    shapes[color] +=
      `M${left} ${BASELINE}V${queueY(sample.queueMs).toFixed(1)}h${plot.barWidth.toFixed(1)}V${BASELINE}z`;
  }
  return Object.entries(shapes).map(([color, shape]) => shape && <path key={color} d={shape} fill={color} />);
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
