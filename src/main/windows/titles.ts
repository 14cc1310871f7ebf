import { t } from "../i18n/mainText";
import { getInstanceIdentity } from "../instance/instanceIdentity";

export const getWindowTitle = () => withInstance(t("window.title"));
export const getTrayTooltip = () => withInstance(t("window.trayTooltip"));

function withInstance(text: string): string {
  const { identity } = getInstanceIdentity();
  return identity ? `${text} · ${identity}` : text;
}
