import { useTranslation } from "react-i18next";
import { type ColorSchemeChoice, useTheme } from "../../design-system";
import { SettingsGroup } from "../SettingsGroup";
import { SettingsRow } from "../SettingsRow";
import { SettingsSelect } from "../SettingsSelect";

/** The page keeps the choice itself: it has to be known before anything is painted. */
export function AppearanceGroup() {
  const { t } = useTranslation();
  const { theme, setTheme } = useTheme();
  const options = (["system", "light", "dark"] as const).map((value) => ({
    value,
    label: t(`settings.theme.${value}`),
  }));
  const select = (
    <SettingsSelect
      label={t("settings.appearance.theme.aria")}
      options={options}
      value={options.find(({ value }) => value === theme) ?? options[0]}
      onChange={(choice) => setTheme(choice as ColorSchemeChoice)}
    />
  );
  return (
    <SettingsGroup title={t("settings.appearance.group")}>
      <SettingsRow
        label={t("settings.appearance.theme.label")}
        description={t("settings.appearance.theme.description")}
        control={select}
      />
    </SettingsGroup>
  );
}
