import type { TFunction } from "i18next";
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import type { UpdateStatus } from "../../../common/initialState";
import { Button, type ButtonProps, Tooltip } from "../../design-system";
import { checkForUpdates, downloadUpdate, installUpdate, useUpdaterStore } from "../../stores/updaterStore";

/** Offers the next step of an update; there is no button while there is none. */
export function UpdateButton() {
  const { t } = useTranslation();
  const status = useUpdaterStore((state) => state.status);
  const offer = updateOffer(status, t);
  if (!offer) return null;
  const button = <Button size="small" {...offer.button} />;
  return offer.title ? <Tooltip content={offer.title}>{button}</Tooltip> : button;
}

function updateOffer(status: UpdateStatus, t: TFunction): { button: ButtonProps; title?: string } | null {
  switch (status.kind) {
    case "available":
      return {
        button: { variant: "primary", onClick: downloadUpdate, children: t("updateButton.update") },
        title: t("updateButton.availableTitle", { version: status.version }),
      };
    case "downloading":
      return { button: { disabled: true, children: downloadProgress(status.percent, t) } };
    case "downloaded":
      return {
        button: { variant: "primary", onClick: installUpdate, children: t("updateButton.restart") },
        title: t("updateButton.readyTitle", { version: status.version }),
      };
    case "error":
      return {
        button: { onClick: checkForUpdates, children: t("updateButton.update") },
        title: t("updateButton.failedTitle", { message: status.message }),
      };
    case "idle":
    case "checking":
    case "installing":
      return null;
  }
}

const FIGURE_SPACE = "\u2007";
const MARKER = "\u0000";

/** The number keeps its width while it grows, wherever the locale puts it. */
function downloadProgress(percent: number, t: TFunction): ReactNode {
  const [before, after] = t("updateButton.updating", { percent: MARKER }).split(MARKER);
  return (
    <span className="whitespace-pre">
      {before}
      <span className="font-mono">{String(percent).padStart(2, FIGURE_SPACE)}</span>
      {after}
    </span>
  );
}
