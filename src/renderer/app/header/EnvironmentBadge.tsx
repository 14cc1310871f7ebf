import type { CSSProperties } from "react";
import { useTranslation } from "react-i18next";
import type { Environment } from "../../../common/environments";
import {
  Badge,
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuLabel,
  DropdownMenuRadioGroup,
  DropdownMenuRadioItem,
  DropdownMenuTrigger,
  LineIcon,
} from "../../design-system";
import { getInstanceTextColor } from "../../page/instanceTextColor";
import { useSessionStore } from "../../session/activeMeeting";
import { setEnvironment, usePreferencesStore } from "../../stores/preferencesStore";

const ENVIRONMENT_OPTIONS: readonly Environment[] = ["dev", "test", "prod"];

/** Names the backend environment outside production, and lets developers change it between meetings. */
export function EnvironmentBadge() {
  const { t } = useTranslation();
  const { environment, instanceLabel, instanceColor, isPackaged } = usePreferencesStore((state) => state.preferences);
  const isIdle = useSessionStore(({ session }) => session.phase === "idle");
  if (environment === "prod") return null;

  const label = [t(`settings.environment.${environment}`), instanceLabel].filter(Boolean).join(" - ");
  return (
    <span
      className="environment-badge"
      data-instance-colored={Boolean(instanceColor)}
      style={badgeColors(instanceColor)}
    >
      <DropdownMenu modal={false}>
        <DropdownMenuTrigger asChild>
          <button
            type="button"
            disabled={isPackaged || !isIdle}
            aria-label={`${t("settings.developer.environment.aria")}, ${label}`}
          >
            <Badge variant="warning" size="medium">
              {label}
              <LineIcon name="ChevronDown" size={14} />
            </Badge>
          </button>
        </DropdownMenuTrigger>
        <DropdownMenuContent align="end">
          <DropdownMenuLabel>{t("settings.developer.environment.label")}</DropdownMenuLabel>
          <DropdownMenuRadioGroup value={environment} onValueChange={(choice) => setEnvironment(choice as Environment)}>
            {ENVIRONMENT_OPTIONS.map((option) => (
              <DropdownMenuRadioItem key={option} value={option}>
                {t(`settings.environment.${option}`)}
              </DropdownMenuRadioItem>
            ))}
          </DropdownMenuRadioGroup>
        </DropdownMenuContent>
      </DropdownMenu>
    </span>
  );
}

function badgeColors(instanceColor: string | null) {
  if (!instanceColor) return undefined;
  return {
    "--instance-badge-background": instanceColor,
    "--instance-badge-text": getInstanceTextColor(instanceColor),
  } as CSSProperties;
}
