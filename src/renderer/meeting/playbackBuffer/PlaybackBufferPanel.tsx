import { useTranslation } from "react-i18next";
import { Text } from "../../design-system";
import { Diduv } from "./Diduv";
import { seconds, speedText } from "./figures";
import type { BufferPanelReading } from "./usePlaybackBuffer";

export function PlaybackBufferPanel({ reading: { buffer, nowMs, history } }: { reading: BufferPanelReading }) {
  const { t } = useTranslation();
  const voices = buffer?.voices ?? [];
  const original = buffer?.original;
  return (
    <section className="playback-buffer" aria-label={t("playbackBuffer.toggleLabel")}>
      <Text as="h2" variant="xsmall" color="muted">
        {t("playbackBuffer.heading", { count: new Set(voices.map(({ speaker }) => speaker)).size })}
      </Text>
      <ul className="__voices">
        {voices.map((voice) => (
          <Diduv key={voice.id} voice={voice} history={history.get(voice.id)} nowMs={nowMs} />
        ))}
      </ul>
      <Text variant="xsmall" color="muted">
        {original
          ? t("playbackBuffer.original", { seconds: seconds(original.queueMs), speed: speedText(original.speed) })
          : t("playbackBuffer.originalNone")}
      </Text>
    </section>
  );
}
