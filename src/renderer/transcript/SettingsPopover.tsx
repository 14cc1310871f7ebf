/*
 * Lets the reader set the size and background opacity of the subtitles. The sliders show what the
 * overlay store holds, and each movement goes through changeLook back into it, so the store stays
 * the one source. Saving is separate: a press on a slider arranges for saveLook to run once, at
 * the next release of the pointer.
 */
import type { ComponentProps } from "react";
import { useTranslation } from "react-i18next";
import { changeLook, resetLook, saveLook, useOverlayStore } from "./overlayState";

const FONT_MIN = 12;
const FONT_MAX = 60;
/**
 * In percent, while the store keeps a fraction: the slider's 50 to 100 stands for 0.5 to 1.
 */
const OPACITY_MIN_PCT = 50;
const OPACITY_MAX_PCT = 100;

/** The subtitles' size and the darkness behind them. Every change shows at once. */
export function SettingsPopover({ id, ...props }: ComponentProps<"div"> & { id: string }) {
  const { t } = useTranslation("transcript");
  const fontSizePx = useOverlayStore((state) => state.fontSizePx);
  const opacity = useOverlayStore((state) => state.opacity);
  // Rounding removes what floating point adds: 0.55 * 100 gives 55.00000000000001, which would
  // otherwise show in the label.
  const percent = Math.round(opacity * 100);
  // The caller's props come first, so the id, role and press handler set here win over any of the
  // same name.
  return (
    <div
      {...props}
      id={id}
      popover="auto"
      role="dialog"
      aria-label={t("settings.buttonAria")}
      className="overlay-settings"
      // It lies in the panel, which a press moves.
      onPointerDown={(event) => event.stopPropagation()}
    >
      <Slider
        label={t("settings.fontSize")}
        value={fontSizePx}
        unit="px"
        range={{ min: FONT_MIN, max: FONT_MAX, step: 1 }}
        onChange={(value) => changeLook({ fontSizePx: value })}
      />
      <Slider
        label={t("settings.opacity")}
        value={percent}
        unit="%"
        range={{ min: OPACITY_MIN_PCT, max: OPACITY_MAX_PCT, step: 5 }}
        onChange={(value) => changeLook({ opacity: value / 100 })}
      />
      <button type="button" popoverTarget={id} popoverTargetAction="hide" onClick={resetLook}>
        {t("settings.reset")}
      </button>
    </div>
  );
}

/** Wherever the pointer is let go. */
const saveOnRelease = () => window.addEventListener("pointerup", saveLook, { once: true });

interface SliderProps {
  label: string;
  value: number;
  unit: string;
  /**
   * Spread onto the input as it is, so the keys must be the names of its attributes.
   */
  range: { min: number; max: number; step: number };
  onChange: (value: number) => void;
}

function Slider({ label, value, unit, range, onChange }: SliderProps) {
  // For example "20px". The visible copy is hidden from screen readers, which get the same text as
  // the slider's value.
  const shown = `${value}${unit}`;
  return (
    <label>
      <span className="__name">{label}</span>
      <span className="__value" aria-hidden>
        {shown}
      </span>
      <input
        type="range"
        {...range}
        value={value}
        aria-valuetext={shown}
        onChange={({ target }) => onChange(target.valueAsNumber)}
        onPointerDown={saveOnRelease}
      />
    </label>
  );
}
