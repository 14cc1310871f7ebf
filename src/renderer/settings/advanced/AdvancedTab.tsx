/*
 * Builds the advanced tab from groups that decide for themselves what they show: beta updates,
 * diagnostics, developer options and the reset. The switches read from the stores and write
 * through the stores' own functions, so no copy of a setting is kept here. The reset is passed up
 * to the owner of the dialog instead of being carried out.
 */
import { useTranslation } from "react-i18next";
import { Button } from "../../design-system";
import { BETA_CHANNEL_GATE, useGate } from "../../gates/featureGates";
import { useShowDeveloper } from "../../gates/useShowDeveloper";
import { setTelemetryOptOut, usePreferencesStore } from "../../stores/preferencesStore";
import { setBetaUpdateChannel, useUpdaterStore } from "../../stores/updaterStore";
import { SettingsGroup } from "../SettingsGroup";
import { SettingsRow } from "../SettingsRow";
import { SettingsSwitch } from "../SettingsSwitch";
import { DeveloperGroup } from "./DeveloperGroup";

export function AdvancedTab({ onReset }: { onReset: () => void }) {
  // Decides on the whole developer group; what appears inside it is up to that group.
  const showDeveloper = useShowDeveloper();
  return (
    <>
      <BetaGroup />
      <PrivacyGroup />
      {showDeveloper && <DeveloperGroup />}
      <DangerZone onReset={onReset} />
    </>
  );
}

/** Who gets beta versions sees the switch in any case, to get out again. */
function BetaGroup() {
  const { t } = useTranslation();
  const isOpen = useGate(BETA_CHANNEL_GATE);
  const isManaged = usePreferencesStore(({ preferences }) => preferences.managedUpdates);
  const betaChannel = useUpdaterStore((state) => state.betaChannel);
  // Managed updates hide the switch whatever the rest says. Otherwise an open gate or a running
  // beta channel is enough: with the gate closed and beta on it shows, and it disappears once beta
  // is turned off. The return stands after the hooks because React needs them called in the same
  // order on each render.
  if (isManaged || !(isOpen || betaChannel)) return null;
  return (
    <SettingsGroup title={t("settings.advanced.group")}>
      <SettingsSwitch
        label={t("settings.advanced.betaUpdates.label")}
        description={t("settings.advanced.betaUpdates.description")}
        checked={betaChannel}
        onChange={setBetaUpdateChannel}
      />
    </SettingsGroup>
  );
}

function PrivacyGroup() {
  const { t } = useTranslation();
  // The preference is stored as an opt-out but shown as a consent, so it is turned round both
  // ways: an opt-out of true shows the switch off, and turning it on stores false.
  const telemetryOptOut = usePreferencesStore(({ preferences }) => preferences.telemetryOptOut);
  return (
    <SettingsGroup title={t("settings.privacy.group")}>
      <SettingsSwitch
        label={t("settings.privacy.diagnostics.label")}
        description={t("settings.privacy.diagnostics.description")}
        checked={!telemetryOptOut}
        onChange={(on) => setTelemetryOptOut(!on)}
      />
    </SettingsGroup>
  );
}

/**
 * Pressing the button resets nothing yet; it calls back so that the confirmation can open.
 */
function DangerZone({ onReset }: { onReset: () => void }) {
  const { t } = useTranslation();
  const reset = (
    <Button size="small" variant="danger" onClick={onReset}>
      {t("settings.dangerZone.resetAll.action")}
    </Button>
  );
  return (
    <SettingsGroup title={t("settings.dangerZone.group")}>
      <SettingsRow
        label={t("settings.dangerZone.resetAll.label")}
        description={t("settings.dangerZone.resetAll.description")}
        control={reset}
      />
    </SettingsGroup>
  );
}
