import type { TFunction } from "i18next";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import type { VoiceBufferReading } from "../../audio/playbackState";
import { LIMIT_S, seconds, speedCell } from "./figures";

/** Every figure of a voice, for who wants to compare. Closed ones aren't drawn: each second all voices have new figures. */
export function Details({ voice }: { voice: VoiceBufferReading }) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  return (
    <details className="__details" onToggle={({ currentTarget }) => setOpen(currentTarget.open)}>
      <summary>{t("playbackBuffer.details")}</summary>
      {isOpen && <Figures voice={voice} />}
    </details>
  );
}

function Figures({ voice }: { voice: VoiceBufferReading }) {
  const { t } = useTranslation();
  return (
    <>
      <table>
        <tbody>
          {detailRows(voice, t).map(([label, value]) => (
            <tr key={label}>
              <th scope="row">{label}</th>
              <td>{value}</td>
            </tr>
          ))}
        </tbody>
      </table>
      {`${t("playbackBuffer.detailsNote")} ${t("playbackBuffer.speedNote")}`}
    </>
  );
}

function detailRows(voice: VoiceBufferReading, t: TFunction): [string, string][] {
  const waiting = (ms: number) => t("playbackBuffer.waiting", { seconds: seconds(ms) });
  return [
    [t("playbackBuffer.queued"), waiting(voice.queueMs)],
    [t("playbackBuffer.behindPlan"), lateness(voice, t)],
    [t("playbackBuffer.heldLabel"), waiting(voice.heldMs)],
    [t("playbackBuffer.appSpeed"), speedCell(voice.speed)],
    [t("playbackBuffer.appLimit"), voice.speed > 0 ? speedCell(voice.maxSpeed) : "–"],
    [t("playbackBuffer.backendTempo"), tempo(voice, t)],
    [t("playbackBuffer.underruns"), t("playbackBuffer.underrunsValue", { count: voice.underruns })],
    [t("playbackBuffer.gapsLabel"), t("playbackBuffer.gapsValue", { count: voice.gaps })],
    [
      t("playbackBuffer.droppedLabel"),
      t("playbackBuffer.droppedValue", { seconds: seconds(voice.droppedMs), limit: LIMIT_S }),
    ],
    [t("playbackBuffer.cutLabel"), t("playbackBuffer.chart.seconds", { seconds: seconds(voice.cutMs) })],
  ];
}

function lateness({ queueMs, lateMs }: VoiceBufferReading, t: TFunction): string {
  if (queueMs === 0) return t("playbackBuffer.behindPlanIdle");
  if (lateMs === null) return t("playbackBuffer.behindPlanNoTiming");
  const sign = lateMs > 0 ? "+" : "";
  return t("playbackBuffer.chart.seconds", { seconds: sign + (lateMs / 1000).toFixed(2) });
}

function tempo({ segments: [oldest] }: VoiceBufferReading, t: TFunction): string {
  if (!oldest) return "–";
  return oldest.tempo === null ? t("playbackBuffer.unknown") : speedCell(oldest.tempo);
}
