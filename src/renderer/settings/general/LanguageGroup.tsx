import { useTranslation } from "react-i18next";
import { SHIPPED_UI_LOCALES, SYSTEM_UI_LOCALE_PREFERENCE, type UiLocale } from "../../../common/i18n/locales";
import { setUiLocale, usePreferencesStore } from "../../stores/preferencesStore";
import { SettingsGroup } from "../SettingsGroup";
import { SettingsRow } from "../SettingsRow";
import { SettingsSelect } from "../SettingsSelect";

/** Each language in its own words: whoever can't read the present one must find theirs. */
const UI_LOCALE_NAMES: Record<UiLocale, string> = {
  cs: "Čeština",
  de: "Deutsch",
  en: "English",
  "es-ES": "Español",
  fr: "Français",
  id: "Bahasa Indonesia",
  it: "Italiano",
  ja: "日本語",
  ko: "한국어",
  nl: "Nederlands",
  pl: "Polski",
  "pt-BR": "Português (Brasil)",
  "pt-PT": "Português",
  ru: "Русский",
  sv: "Svenska",
  tr: "Türkçe",
  uk: "Українська",
  zh: "简体中文",
};

export const uiLocaleName = (code: string): string => UI_LOCALE_NAMES[code as UiLocale] ?? code;

export function LanguageGroup() {
  const { t } = useTranslation();
  const { uiLocalePreference, systemUiLocale } = usePreferencesStore((state) => state.preferences);
  const system = t("settings.language.system", { name: uiLocaleName(systemUiLocale) });
  const options = [
    { value: SYSTEM_UI_LOCALE_PREFERENCE, label: system },
    ...SHIPPED_UI_LOCALES.map((value) => ({ value, label: uiLocaleName(value) })),
  ];
  const select = (
    <SettingsSelect
      label={t("settings.language.aria")}
      options={options}
      value={options.find(({ value }) => value === uiLocalePreference) ?? options[0]}
      onChange={setUiLocale}
    />
  );
  return (
    <SettingsGroup title={t("settings.language.group")}>
      <SettingsRow
        label={t("settings.language.label")}
        description={t("settings.language.description")}
        control={select}
      />
    </SettingsGroup>
  );
}
