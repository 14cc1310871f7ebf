import { useTranslation } from "react-i18next";
import { serviceSettings } from "../../common/serviceSettings";
import { Button, Text } from "../design-system";
import { desktop } from "../desktop";
import { useCopyDebugInfo } from "../observability/useCopyDebugInfo";
import { SettingsGroup } from "../settings/SettingsGroup";
import { SettingsRow } from "../settings/SettingsRow";
import { useUiStore } from "../stores/uiStore";
import { checkForUpdates } from "../stores/updaterStore";

/** The main process refuses the window and opens the address in the user's browser. */
const openPage = (address: string) => () => void window.open(address, "_blank", "noopener,noreferrer");

export function HelpView() {
  const { t } = useTranslation();
  return (
    <div className="flex flex-col gap-6">
      <header>
        <Text as="h1" variant="heading-2">
          {t("help.title")}
        </Text>
        <Text color="muted">{t("help.subtitle")}</Text>
      </header>
      <SettingsGroup title={t("help.diagnostics")}>
        <HelpRow name="helpCenter" onPress={openPage(serviceSettings.helpCenter)} />
        <HelpRow name="welcomeScreen" onPress={() => desktop()?.helpShowOnboarding()} />
        <HelpRow name="checkForUpdates" action={t("help.checkForUpdates.action")} onPress={checkForUpdates} />
        <CopyDebugInfoRow />
        <HelpRow name="openLogFile" onPress={() => desktop()?.openLogFile()} />
        <HelpRow name="showLogsFolder" action={useShowFolder()} onPress={() => desktop()?.helpShowLogsFolder()} />
      </SettingsGroup>
      <SettingsGroup title={t("help.about")}>
        <VersionRow />
        <HelpRow name="privacyPolicy" onPress={openPage(serviceSettings.privacyPolicy)} />
        <HelpRow name="licenseInformation" onPress={() => desktop()?.openAcknowledgements()} />
      </SettingsGroup>
    </div>
  );
}

/** The system's own name for where files are shown. */
function useShowFolder(): string {
  const { t } = useTranslation();
  return t(
    desktop()?.platform === "darwin" ? "help.showLogsFolder.showInFinder" : "help.showLogsFolder.showInExplorer",
  );
}

function CopyDebugInfoRow() {
  const { label, copy } = useCopyDebugInfo();
  return <HelpRow name="copyDebugInfo" action={label} onPress={copy} />;
}

function VersionRow() {
  const { t } = useTranslation();
  const version = useUiStore((state) => state.appVersion);
  const shown = (
    <Text variant="small" className="tabular-nums">
      {version}
    </Text>
  );
  return <SettingsRow label={t("help.version.label")} description={t("help.version.description")} control={shown} />;
}

interface HelpRowProps {
  name:
    | "helpCenter"
    | "welcomeScreen"
    | "checkForUpdates"
    | "copyDebugInfo"
    | "openLogFile"
    | "showLogsFolder"
    | "privacyPolicy"
    | "licenseInformation";
  /** What the button says; "Open" without it. */
  action?: string;
  onPress: () => void;
}

function HelpRow({ name, action, onPress }: HelpRowProps) {
  const { t } = useTranslation();
  const label = t(`help.${name}.label`);
  const button = (
    <Button size="small" aria-description={label} onClick={onPress}>
      {action ?? t("common:action.open")}
    </Button>
  );
  return <SettingsRow label={label} description={t(`help.${name}.description`)} control={button} />;
}
