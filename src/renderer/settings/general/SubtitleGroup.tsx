import { useTranslation } from "react-i18next";
import { Button } from "../../design-system";
import {
  resetTranscriptPrefs,
  setTranscriptFontSize,
  setTranscriptOpacity,
  usePreferencesStore,
} from "../../stores/preferencesStore";
import { SettingsGroup } from "../SettingsGroup";
import { SettingsRow } from "../SettingsRow";
import { type SettingsOption, SettingsSelect } from "../SettingsSelect";

const FONT_SIZES = [
  { value: "16", name: "small" },
  { value: "20", name: "medium" },
  { value: "28", name: "large" },
  { value: "42", name: "extraLarge" },
] as const;

const OPACITY_OPTIONS = [
  { value: "0.6", label: "60%" },
  { value: "0.8", label: "80%" },
  { value: "1", label: "100%" },
];

/** The overlay's own slider allows more than the options here: the nearest ones stand in for the rest. */
const closestOpacity = (opacity: number): SettingsOption | undefined =>
  OPACITY_OPTIONS.find(({ value }) => Math.abs(Number(value) - opacity) < 0.01) ?? OPACITY_OPTIONS[1];

export function SubtitleGroup() {
  const { t } = useTranslation();
  const { transcriptFontSizePx, transcriptOpacity } = usePreferencesStore((state) => state.preferences);
  const sizes = FONT_SIZES.map(({ value, name }) => ({ value, label: t(`settings.fontSize.${name}`) }));
  const size = (
    <SettingsSelect
      label={t("settings.subtitleAppearance.fontSize.aria")}
      options={sizes}
      value={sizes.find(({ value }) => Number(value) === transcriptFontSizePx) ?? sizes[1]}
      onChange={(px) => setTranscriptFontSize(Number(px))}
    />
  );
  const opacity = (
    <SettingsSelect
      label={t("settings.subtitleAppearance.opacity.aria")}
      options={OPACITY_OPTIONS}
      value={closestOpacity(transcriptOpacity)}
      onChange={(value) => setTranscriptOpacity(Number(value))}
    />
  );
  const reset = (
    <Button size="small" onClick={resetTranscriptPrefs}>
      {t("common:action.reset")}
    </Button>
  );
  const controls = { fontSize: size, opacity, reset };
  return (
    <SettingsGroup title={t("settings.subtitleAppearance.group")}>
      {(["fontSize", "opacity", "reset"] as const).map((name) => (
        <SettingsRow
          key={name}
          label={t(`settings.subtitleAppearance.${name}.label`)}
          description={t(`settings.subtitleAppearance.${name}.description`)}
          control={controls[name]}
        />
      ))}
    </SettingsGroup>
  );
}
