import { createRoot } from "react-dom/client";
import { setPlaybackBufferProvider } from "../../../src/renderer/audio/PlaybackBufferTracker";
import { DesignSystemProvider } from "../../../src/renderer/design-system";
import { initI18n } from "../../../src/renderer/i18n/setup";
import { PlaybackBuffer } from "../../../src/renderer/meeting/playbackBuffer/PlaybackBuffer";
import { voice } from "../../../src/renderer/meeting/playbackBuffer/testing/voice";
import { setShowPlaybackBuffer } from "../../../src/renderer/stores/devPlaybackBuffer";
import { patchPreferences } from "../../../src/renderer/stores/preferencesStore";

// The playback-buffer panel in a page of its own, with twelve voices of which every reading says something else.

const VOICES = 12;
let readings = 0;

setPlaybackBufferProvider(() => {
  readings++;
  const voices = Array.from({ length: VOICES }, (_, index) => {
    const queueMs = 500 + ((readings * 700 + index * 900) % 9000);
    const gaps = Math.floor(readings / (10 + index));
    return voice({ id: `${index}`, speaker: `p${index}`, name: `Speaker ${index}`, queueMs, gaps });
  });
  return { voices, original: { queueMs: 400, speed: 1 } };
});
patchPreferences({ isPackaged: false });
setShowPlaybackBuffer(true);

await initI18n("en");
createRoot(document.getElementById("root")!).render(
  <DesignSystemProvider inlineSprite>
    <PlaybackBuffer isLive />
  </DesignSystemProvider>,
);
