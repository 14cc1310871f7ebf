import { useTranslation } from "react-i18next";
import { setOutputDevice, usePreferencesStore } from "../../stores/preferencesStore";
import { SettingsGroup } from "../SettingsGroup";
import { SettingsRow } from "../SettingsRow";
import { SettingsSelect } from "../SettingsSelect";
import { useOutputDevices } from "./outputDevices";

export function AudioGroup() {
  const { t } = useTranslation();
  const saved = usePreferencesStore(({ preferences }) => preferences.outputDeviceId);
  const options = useDeviceOptions(saved);
  const select = (
    <SettingsSelect
      label={t("settings.audio.outputDevice.aria")}
      options={options}
      value={options.find(({ value }) => value === saved) ?? options[0]}
      onChange={setOutputDevice}
    />
  );
  return (
    <SettingsGroup title={t("settings.audio.group")}>
      <SettingsRow
        label={t("settings.audio.outputDevice.label")}
        description={t("settings.audio.outputDevice.description")}
        control={select}
      />
    </SettingsGroup>
  );
}

/** A saved device that isn't connected stays on the list, or the box would show another one. */
function useDeviceOptions(saved: string) {
  const { t } = useTranslation();
  const devices = useOutputDevices();
  const isMissing = devices !== null && saved !== "" && !devices.some(({ deviceId }) => deviceId === saved);
  return [
    { value: "", label: t("settings.audio.outputDevice.systemDefault") },
    ...(devices ?? []).map(({ deviceId, label }, index) => ({
      value: deviceId,
      label: label || t("settings.audio.outputDevice.unknown", { index: index + 1 }),
    })),
    ...(isMissing ? [{ value: saved, label: t("settings.audio.outputDevice.unavailable") }] : []),
  ];
}
