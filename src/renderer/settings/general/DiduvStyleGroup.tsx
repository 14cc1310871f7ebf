import { useTranslation } from "react-i18next";
import { ToggleGroup } from "../../design-system";
import { DIDUV_STYLE_GATE, useGate } from "../../gates/featureGates";
import { setDiduvStylePreference, usePreferencesStore } from "../../stores/preferencesStore";
import { SettingsGroup } from "../SettingsGroup";
import { SettingsRow } from "../SettingsRow";
import { SettingsSwitch } from "../SettingsSwitch";

/** The voice in which others hear the user's translated speech. */
export function DiduvStyleGroup() {
  const { t } = useTranslation();
  const isOpen = useGate(DIDUV_STYLE_GATE);
  const { speakerMatch, fallbackDiduv } = usePreferencesStore(({ preferences }) => preferences.diduvStylePreference);
  if (!isOpen) return null;
  const voices = (["female", "male"] as const).map((value) => ({
    value,
    label: t(`settings.diduvStyle.fallback.${value}`),
  }));
  const choice = (
    <ToggleGroup
      size="small"
      ariaLabel={t("settings.diduvStyle.fallback.aria")}
      options={voices}
      value={fallbackDiduv}
      onValueChange={(voice) => setDiduvStylePreference(speakerMatch, voice === "female" ? "female" : "male")}
    />
  );
  return (
    <SettingsGroup title={t("settings.diduvStyle.group")}>
      <SettingsSwitch
        label={t("settings.diduvStyle.speakerMatch.label")}
        description={t("settings.diduvStyle.speakerMatch.description")}
        checked={speakerMatch}
        onChange={(on) => setDiduvStylePreference(on, fallbackDiduv)}
      />
      <SettingsRow
        label={t("settings.diduvStyle.fallback.label")}
        description={t(`settings.diduvStyle.fallback.description${speakerMatch ? "On" : "Off"}`)}
        control={choice}
      />
    </SettingsGroup>
  );
}
