import { type PointerEvent, useState } from "react";
import { useTranslation } from "react-i18next";
import { useResizeObserver } from "../../design-system";
import { HEIGHT, plotOf } from "./chartGeometry";
import { Axes, Bars, EventMarks, HoverLine } from "./chartParts";
import { seconds } from "./figures";
import { HoverBox } from "./HoverBox";
import { nearestSample, type VoiceHistory } from "./history";
import { Legend } from "./Legend";

/** What a voice had queued in the last minute, with the moments in which audio was lost or ran out. */
export function Chart({ history, nowMs }: { history: VoiceHistory; nowMs: number }) {
  const { refCallback, width } = useResizeObserver();
  const [hoverAge, setHoverAge] = useState<number | null>(null);
  const plot = plotOf(width);
  const hovered = hoverAge === null ? null : nearestSample(history, nowMs, hoverAge);
  const marks = { history, nowMs, plot };
  const follow = ({ clientX, currentTarget }: PointerEvent) => {
    const box = currentTarget.getBoundingClientRect();
    setHoverAge(plot.ageAt(((clientX - box.left) * plot.width) / box.width));
  };
  return (
    <div ref={refCallback} className="__chart" onPointerMove={follow} onPointerLeave={() => setHoverAge(null)}>
      <svg role="img" aria-label={useChartLabel(history)} viewBox={`0 0 ${plot.width} ${HEIGHT}`} height={HEIGHT}>
        <Axes plot={plot} />
        <Bars {...marks} />
        <EventMarks {...marks} />
        {hovered && <HoverLine x={plot.x(nowMs - hovered.atMs)} />}
      </svg>
      {hovered && <HoverBox sample={hovered} nowMs={nowMs} plot={plot} />}
      <Legend history={history} />
    </div>
  );
}

function useChartLabel(history: VoiceHistory): string {
  const { t } = useTranslation();
  const newest = history.at(-1);
  return newest
    ? t("playbackBuffer.chart.aria", { seconds: seconds(newest.queueMs) })
    : t("playbackBuffer.chart.ariaStale");
}
