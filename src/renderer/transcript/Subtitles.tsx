import { type PointerEvent, useEffect, useRef } from "react";
import { useTranslation } from "react-i18next";
import { useFollowNewest } from "../page/useFollowNewest";
import { capturePointer } from "../page/usePress";
import { isTranslating, setAtBottom, useOverlayStore } from "./overlayState";
import { Strategy4Messages } from "./Strategy4Messages";
import { scrollToBottom } from "./scrollToBottom";

const AT_BOTTOM_THRESHOLD_PX = 8;
const SHOW_BUTTON_THRESHOLD_PX = 300;
const DISTANCES = { endPx: AT_BOTTOM_THRESHOLD_PX - 1, nearPx: SHOW_BUTTON_THRESHOLD_PX };

/** Otherwise the window would start off with each scroll. A finger takes it by the bar. */
function leaveFingerToScroll(event: PointerEvent): void {
  if (event.pointerType === "touch") event.stopPropagation();
}

/** The scrolling text. It stays at the newest line until its reader scrolls up. */
export function Subtitles() {
  const { t } = useTranslation("transcript");
  const isTranslation = useOverlayStore(isTranslating);
  const isEmpty = useOverlayStore(
    (state) => (isTranslation ? state.translationBlocks : state.transcriptionBlocks).length === 0,
  );
  const scroller = useRef<HTMLDivElement>(null);
  const content = useRef<HTMLDivElement>(null);
  const { place, showNewest } = useFollowNewest(scroller, content, DISTANCES);
  useEffect(() => setAtBottom(place === "end"), [place]);

  return (
    <>
      <div
        ref={scroller}
        className="subtitles"
        role="log"
        aria-live="off"
        // biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard scrolls it.
        tabIndex={0}
        onPointerDown={leaveFingerToScroll}
      >
        <div ref={content}>
          {isEmpty ? (
            <p className="__empty" role="status">
              {t(isTranslation ? "overlay.emptyTranslation" : "overlay.emptyTranscription")}
            </p>
          ) : (
            // Each list gives the speakers colours of its own.
            <Strategy4Messages key={`${isTranslation}`} mode={isTranslation ? "translation" : "transcription"} />
          )}
        </div>
      </div>
      {place === "away" && !isEmpty && (
        <button
          type="button"
          className="subtitles-latest"
          aria-label={t("overlay.scrollToLatestAria")}
          onPointerDown={capturePointer}
          onClick={() => scrollToBottom(scroller.current!, showNewest)}
        >
          <span aria-hidden>↓</span>
        </button>
      )}
    </>
  );
}
