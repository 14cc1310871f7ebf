/*
 * Lays out the bar above the subtitles: brand picture, status badge, and the buttons for the main
 * window, the settings and closing. It keeps no state of its own. The window actions go straight
 * to the api it is given, while the badge and the settings work through the overlay store.
 */
import type { RefObject } from "react";
import { useTranslation } from "react-i18next";
import type { TranscriptApi } from "../../common/bridges";
import { Icon, Tooltip } from "../design-system/floating";
import { capturePointer } from "../page/usePress";
import voiceIcon from "../pictures/voice.svg";
import { SettingsButton } from "./SettingsButton";
import { StatusBadge } from "./StatusBadge";

interface TopBarProps {
  api: TranscriptApi;
  /**
   * Passed on through SettingsButton to the popover's own element, so whoever made the ref can
   * reach the popover from outside the bar.
   */
  settings: RefObject<HTMLDivElement | null>;
}

/** What can be done with the subtitles, above them. */
export function TopBar({ api, settings }: TopBarProps) {
  const { t } = useTranslation("transcript");
  // The buttons show only icons, so each needs its aria-label as a name. The picture isn't
  // draggable, or a press on it could start the browser's own image drag.
  return (
    <div className="overlay-bar">
      <img src={voiceIcon} alt={t("overlay.brandAlt")} className="__brand" draggable={false} />
      <StatusBadge />
      <Tooltip content={t("overlay.openMainWindow")} spacing={4}>
        <button
          type="button"
          aria-label={t("overlay.openMainWindow")}
          onPointerDown={capturePointer}
          onClick={() => api.showMainWindow()}
        >
          <Icon name="ExternalLink" size="tiny" />
        </button>
      </Tooltip>
      <SettingsButton popover={settings} />
      <button
        type="button"
        aria-label={t("overlay.closeAria")}
        onPointerDown={capturePointer}
        onClick={() => api.closeOverlay()}
      >
        <Icon name="XMark" size="tiny" />
      </button>
    </div>
  );
}
