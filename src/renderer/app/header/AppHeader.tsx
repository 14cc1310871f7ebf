import { useTranslation } from "react-i18next";
import { Badge, Tooltip } from "../../design-system";
import { desktop } from "../../desktop";
import { useUpdaterStore } from "../../stores/updaterStore";
import { AccountMenu } from "./AccountMenu";
import { EnvironmentBadge } from "./EnvironmentBadge";
import { StatusPill } from "./StatusPill";
import { UpdateButton } from "./UpdateButton";
import "./header.css";

/** The row along the top of the window: it stands in for the title bar. */
export function AppHeader() {
  const { t } = useTranslation();
  const isBeta = useUpdaterStore((state) => state.betaChannel);
  return (
    <header className="app-header" data-platform={desktop()?.platform}>
      <div className="window-buttons-space" />
      <div className="app-header-controls">
        <UpdateButton />
        <EnvironmentBadge />
        {isBeta && (
          <Tooltip content={t("header.betaAppBadgeTooltip")}>
            <Badge variant="info" size="medium">
              {t("header.betaAppBadge")}
            </Badge>
          </Tooltip>
        )}
        <StatusPill />
        <AccountMenu />
      </div>
    </header>
  );
}
