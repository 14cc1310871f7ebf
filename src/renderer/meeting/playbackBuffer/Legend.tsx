import { useTranslation } from "react-i18next";
import { EVENT_COLOR, type EventKind, EventMark, eventKind } from "./chartEvents";
import type { VoiceHistory } from "./history";

/** Explains the marks that the chart shows now. */
export function Legend({ history }: { history: VoiceHistory }) {
  const { t } = useTranslation();
  const present = new Set(history.map((sample) => sample && eventKind(sample)));
  const kinds = (Object.keys(EVENT_COLOR) as EventKind[]).filter((kind) => present.has(kind));
  if (kinds.length === 0) return null;
  return (
    <ul className="__legend">
      {kinds.map((kind) => (
        <li key={kind}>
          <svg width={8} height={8} viewBox="-4 -4 8 8" aria-hidden>
            <EventMark kind={kind} x={0} y={0} />
          </svg>
          {t(`playbackBuffer.chart.legend.${kind}`)}
        </li>
      ))}
    </ul>
  );
}
