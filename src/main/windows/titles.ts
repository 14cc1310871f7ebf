import { getInstanceIdentity } from "../app/instanceIdentity";
import { t } from "../i18n/mainText";

export const getWindowTitle = () => withInstance(t("window.title"));
export const getTrayTooltip = () => withInstance(t("window.trayTooltip"));

function withInstance(text: string): string {
  const { identity } = getInstanceIdentity();
  return identity ? `${text} · ${identity}` : text;
}
