import { useTranslation } from "react-i18next";
import { worstPlaybackState } from "../../audio/playbackState";
import { Button, LineIcon } from "../../design-system";
import { StateLabel } from "./StateLabel";
import type { BufferPanelReading } from "./usePlaybackBuffer";

interface ToggleProps {
  reading: BufferPanelReading;
  expanded: boolean;
  onToggle(): void;
}

export function PlaybackBufferToggle({ reading: { buffer, nowMs }, expanded, onToggle }: ToggleProps) {
  const { t } = useTranslation();
  return (
    <Button size="small" aria-expanded={expanded} onClick={onToggle}>
      {t("playbackBuffer.toggleLabel")}
      <StateLabel state={worstPlaybackState(buffer?.voices ?? [], nowMs)} />
      <LineIcon name="ChevronDown" size={14} className={expanded ? "rotate-180" : ""} />
    </Button>
  );
}
