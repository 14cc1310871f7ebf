import { useTranslation } from "react-i18next";
import type { PlaybackPillApi } from "../../common/bridges";
import type { PlaybackPillStatus } from "../../common/ipcContract";
import { Waveform } from "../design-system/waveform/Waveform";
import { InstanceMarker } from "../page/InstanceMarker";
import { useDraggableWindow } from "../page/windowGestures";
import voiceIcon from "../pictures/voice.svg";
import "./playbackPill.css";

interface PlaybackPillProps {
  api: PlaybackPillApi;
  status: PlaybackPillStatus;
}

/** A small bar that shows whether a translation is being read out, and leads back to the text. */
export function PlaybackPill({ api, status }: PlaybackPillProps) {
  const { t } = useTranslation("playbackPill");
  const { playbackActive, instanceLabel, instanceColor } = status;
  const { getIsDragging: _, ...dragHandlers } = useDraggableWindow(api);
  return (
    <main className="playback-pill" data-active={playbackActive} data-marked={Boolean(instanceLabel)} {...dragHandlers}>
      <InstanceMarker label={instanceLabel} color={instanceColor} />
      <button
        type="button"
        className="__app"
        title={t("openApp")}
        aria-label={t("openApp")}
        onClick={() => api.showMainWindow()}
      >
        <img src={voiceIcon} alt={t("appName")} draggable={false} />
      </button>
      <Waveform active={playbackActive} />
      <button
        type="button"
        className="__subtitles"
        title={t("openSubtitles")}
        aria-label={t("openSubtitles")}
        onClick={() => api.openSubtitles()}
      >
        <CaptionsIcon />
      </button>
      <span className="__grip" aria-hidden />
    </main>
  );
}

/** Drawn here: the design system's icons come all together. */
const CaptionsIcon = () => (
  <svg width="16" height="16" viewBox="0 0 16 16" fill="none" stroke="currentColor" strokeLinecap="round" aria-hidden>
    <rect x="1.25" y="2.75" width="13.5" height="10.5" rx="2.5" strokeWidth="1.5" />
    <path d="M4 8h3m2 0h3M4 10.5h4.5m2 0H12" strokeWidth="1.25" />
  </svg>
);
