import { useTranslation } from "react-i18next";
import { Button } from "../../design-system";
import type { useMacPermissions } from "../../permissions/useMacPermissions";
import { usePermissionRequests } from "./usePermissionRequests";
import { type Pane, paneAction } from "./walk";

interface PermissionButtonsProps {
  /** The permission that it is about now, or none. */
  pane: Pane | undefined;
  isLast: boolean;
  proceed: () => void;
  live: ReturnType<typeof useMacPermissions>;
}

/** Going on is always possible; what stands out is what the permission needs next. */
export function PermissionButtons({ pane, isLast, proceed, live }: PermissionButtonsProps) {
  const { t } = useTranslation();
  const { asked, isPending, request, openSettings } = usePermissionRequests(live.refresh);
  const rule = pane ? paneAction(live.permissions?.[pane], pane) : "granted";
  const action = rule === "allow" && pane && asked.includes(pane) ? "openSettings" : rule;
  return (
    <>
      <Button variant={action === "granted" ? "primary" : "basic"} onClick={proceed}>
        {t(isLast ? "onboarding.permissions.continue" : "onboarding.permissions.next")}
      </Button>
      {/* One button for both: the focus stays on it when the first answer turns it into the other. */}
      {pane && action !== "granted" && (
        <Button
          variant="primary"
          disabled={action === "allow" && isPending}
          onClick={() => (action === "allow" ? void request(pane) : openSettings(pane))}
        >
          {t(`permissions.${action}`)}
        </Button>
      )}
    </>
  );
}
