/*
 * Shows one small badge for the overlay's state, taken from the overlay store. There are three
 * outcomes, tried in order: paused, no badge, or the voice indicator.
 */
import { useTranslation } from "react-i18next";
import { Icon, Tooltip, Waveform } from "../design-system/floating";
import { useOverlayStore } from "./overlayState";

/** Says why no new text comes, or else whether the translation can be heard. */
export function StatusBadge() {
  const { t } = useTranslation("transcript");
  const paused = useOverlayStore((state) => state.paused);
  const { diduvEnabled, playbackActive } = useOverlayStore((state) => state.diduvStatus);
  // Comes first, so a pause hides the voice indicator even if playbackActive is still true.
  if (paused) {
    return (
      <Tooltip content={t("overlay.pausedTooltip")} spacing={4}>
        <span className="overlay-status" role="status" data-kind="paused">
          <Icon name="Pause" size="tiny" />
          <span className="__label">{t("overlay.pausedLabel")}</span>
        </span>
      </Tooltip>
    );
  }
  // Not paused and with the voice off, there is nothing to tell.
  if (!diduvEnabled) return null;
  // The label is the same whether or not sound plays; only the waveform and data-kind tell
  // "playing" from "silent".
  return (
    <Tooltip content={t("overlay.diduvIndicatorTooltip")} spacing={4}>
      <span className="overlay-status" role="status" data-kind={playbackActive ? "playing" : "silent"}>
        <Waveform active={playbackActive} />
        <span className="__label">{t("overlay.diduvIndicatorLabel")}</span>
      </span>
    </Tooltip>
  );
}
