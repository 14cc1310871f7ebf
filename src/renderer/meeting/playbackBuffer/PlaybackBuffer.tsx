import { useState } from "react";
import { useShowDeveloper } from "../../gates/useShowDeveloper";
import { useDevPlaybackBufferStore } from "../../stores/devPlaybackBuffer";
import { PlaybackBufferPanel } from "./PlaybackBufferPanel";
import { PlaybackBufferToggle } from "./PlaybackBufferToggle";
import { usePlaybackBuffer } from "./usePlaybackBuffer";
import "./playbackBuffer.css";

/**
 * Developers' view of the translated voices: a button in the meeting's header and, once pressed, a panel below it. Apart
 * from the header, which would otherwise be drawn anew with every reading.
 */
export function PlaybackBuffer({ isLive }: { isLive: boolean }) {
  const isWanted = useDevPlaybackBufferStore((state) => state.show);
  const isEnabled = useShowDeveloper() && isWanted;
  const reading = usePlaybackBuffer(isEnabled);
  const [expanded, setExpanded] = useState(false);
  if (!isEnabled || !isLive) return null;
  return (
    <>
      <PlaybackBufferToggle reading={reading} expanded={expanded} onToggle={() => setExpanded(!expanded)} />
      {expanded && <PlaybackBufferPanel reading={reading} />}
    </>
  );
}
