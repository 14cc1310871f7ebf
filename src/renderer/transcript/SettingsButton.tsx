/*
 * Draws the gear button and the popover that belongs to it, and keeps the popover placed by the
 * button. The browser does the opening, by the shared id; this code only computes the position.
 * The popover's ref comes from the parent, so that it can reach the element too.
 */
import { type RefObject, useEffect, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { capturePointer } from "../page/usePress";
import { placePopover } from "./popoverPlace";
import { SettingsPopover } from "./SettingsPopover";

const POPOVER_ID = "subtitle-settings";

/** Opens the subtitles' settings. The browser closes them again: after a press elsewhere, or with Escape. */
export function SettingsButton({ popover }: { popover: RefObject<HTMLDivElement | null> }) {
  const { t } = useTranslation("transcript");
  const button = useRef<HTMLButtonElement>(null);
  const [place, setPlace] = useState({ left: 0, top: 0 });

  // Measures the button anew each time, both before the popover toggles and when the window is
  // resized, since either may find the button elsewhere.
  function follow(): void {
    setPlace(placePopover(button.current!.getBoundingClientRect(), { width: innerWidth, height: innerHeight }));
  }
  // Without a dependency list this runs after each render. The cleanup closes over the same follow
  // that was added, which removeEventListener needs in order to find it.
  useEffect(() => {
    window.addEventListener("resize", follow);
    return () => window.removeEventListener("resize", follow);
  });

  return (
    <>
      <button
        ref={button}
        type="button"
        aria-label={t("settings.buttonAria")}
        popoverTarget={POPOVER_ID}
        onPointerDown={capturePointer}
      >
        <span aria-hidden>⚙</span>
      </button>
      <SettingsPopover ref={popover} id={POPOVER_ID} style={place} onBeforeToggle={follow} />
    </>
  );
}
