import { useTranslation } from "react-i18next";
import { serviceSettings } from "../../common/serviceSettings";
import { Button, Text } from "../design-system";
import { SettingsGroup } from "../settings/SettingsGroup";
import { SettingsRow } from "../settings/SettingsRow";
import { useUiStore } from "../stores/uiStore";
import { checkForUpdates } from "../stores/updaterStore";

export function HelpView() {
  const { t } = useTranslation();
  const version = useUiStore((state) => state.appVersion);
  return (
    <div className="flex flex-col gap-6">
      <header>
        <Text as="h1" variant="heading-2">
          {t("help.title")}
        </Text>
        <Text color="muted">{t("help.subtitle")}</Text>
      </header>
      <SettingsGroup title={t("help.diagnostics")}>
        <SettingsRow
          label={t("help.helpCenter.label")}
          description={t("help.helpCenter.description")}
          control={<OpenPage address={serviceSettings.helpCenter} describedBy={t("help.helpCenter.label")} />}
        />
        <SettingsRow
          label={t("help.checkForUpdates.label")}
          description={t("help.checkForUpdates.description")}
          control={
            <Button size="small" aria-description={t("help.checkForUpdates.label")} onClick={checkForUpdates}>
              {t("help.checkForUpdates.action")}
            </Button>
          }
        />
      </SettingsGroup>
      <SettingsGroup title={t("help.about")}>
        <SettingsRow
          label={t("help.version.label")}
          description={t("help.version.description")}
          control={
            <Text variant="small" className="tabular-nums">
              {version}
            </Text>
          }
        />
        <SettingsRow
          label={t("help.privacyPolicy.label")}
          description={t("help.privacyPolicy.description")}
          control={<OpenPage address={serviceSettings.privacyPolicy} describedBy={t("help.privacyPolicy.label")} />}
        />
      </SettingsGroup>
    </div>
  );
}

/** The main process refuses the window and opens the address in the user's browser. */
function OpenPage({ address, describedBy }: { address: string; describedBy: string }) {
  const { t } = useTranslation();
  return (
    <Button
      size="small"
      aria-description={describedBy}
      onClick={() => window.open(address, "_blank", "noopener,noreferrer")}
    >
      {t("common:action.open")}
    </Button>
  );
}
