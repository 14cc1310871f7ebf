/*
 * Gives developers a choice of backend, a switch for the playback buffer and extra session
 * options. Environment and cell are read from the preferences and written back there, and together
 * they resolve to the host that the cell row names. Both selects are locked during a meeting. The
 * cell row is left out of packaged builds, and the session options are left out on prod.
 */
import { useTranslation } from "react-i18next";
import { type Environment, isVcaCellOverride, resolveVcaBackend, VCA_CELL_HOSTS } from "../../../common/environments";
import { useSessionStore } from "../../session/activeMeeting";
import { setShowPlaybackBuffer, useDevPlaybackBufferStore } from "../../stores/devPlaybackBuffer";
import { setEnvironment, setVcaCellOverride, usePreferencesStore } from "../../stores/preferencesStore";
import { SettingsGroup } from "../SettingsGroup";
import { SettingsRow } from "../SettingsRow";
import { SettingsSelect } from "../SettingsSelect";
import { SettingsSwitch } from "../SettingsSwitch";
import { SessionConfigOverrides } from "./SessionConfigOverrides";

export function DeveloperGroup() {
  const { t } = useTranslation();
  // These two are independent: a packaged build on test has no cell row but still offers the
  // session options.
  const { environment, isPackaged } = usePreferencesStore((state) => state.preferences);
  const showsBuffer = useDevPlaybackBufferStore((state) => state.show);
  return (
    <SettingsGroup title={t("settings.developer.group")}>
      <EnvironmentRow />
      {!isPackaged && <CellRow />}
      <SettingsSwitch
        label={t("settings.developer.playbackBuffer.label")}
        description={t("settings.developer.playbackBuffer.description")}
        checked={showsBuffer}
        onChange={setShowPlaybackBuffer}
      />
      {environment !== "prod" && <SessionConfigOverrides />}
    </SettingsGroup>
  );
}

/** A meeting stays with the backend that it began on. */
const useIsInMeeting = () => useSessionStore(({ session }) => session.phase !== "idle");

function EnvironmentRow() {
  const { t } = useTranslation();
  const environment = usePreferencesStore(({ preferences }) => preferences.environment);
  // The first entry is also the fallback below, so a stored value outside this list would show as
  // dev.
  const options = (["dev", "test", "prod"] as const).map((value) => ({
    value,
    label: t(`settings.environment.${value}`),
  }));
  const select = (
    <SettingsSelect
      label={t("settings.developer.environment.aria")}
      options={options}
      value={options.find(({ value }) => value === environment) ?? options[0]}
      onChange={(value) => setEnvironment(value as Environment)}
      disabled={useIsInMeeting()}
    />
  );
  return (
    <SettingsRow
      label={t("settings.developer.environment.label")}
      description={t("settings.developer.environment.description")}
      control={select}
    />
  );
}

/**
 * Stands for no override in the select, which needs a string for each option, while the preference
 * holds null.
 */
const AUTOMATIC = "automatic";

function CellRow() {
  const { t } = useTranslation();
  const { environment, vcaCellOverride } = usePreferencesStore((state) => state.preferences);
  // The cells depend on the environment, so switching it changes this list. The key is stored and
  // its upper-case form is just the label.
  const cells = Object.keys(VCA_CELL_HOSTS[environment]).map((cell) => ({ value: cell, label: cell.toUpperCase() }));
  const options = [{ value: AUTOMATIC, label: t("settings.developer.cell.automatic") }, ...cells];
  const choose = (value: string) => {
    // Choosing automatic gives null, and any other choice gives the cell's own key. The check
    // after it narrows the string to the type that the setter takes, and a value that fails it
    // changes nothing.
    const cell = value === AUTOMATIC ? null : value;
    if (isVcaCellOverride(cell)) setVcaCellOverride(cell);
  };
  const select = (
    <SettingsSelect
      label={t("settings.developer.cell.label")}
      options={options}
      value={options.find(({ value }) => value === vcaCellOverride) ?? options[0]}
      onChange={choose}
      disabled={useIsInMeeting()}
    />
  );
  // Worked out from the same two preferences as the select, so the description names the host that
  // the current choice leads to.
  const { host } = resolveVcaBackend(environment, vcaCellOverride);
  return (
    <SettingsRow
      label={t("settings.developer.cell.label")}
      description={t("settings.developer.cell.description", { host })}
      control={select}
    />
  );
}
