import { usePreferencesStore } from "../stores/preferencesStore";
import { useGate } from "./featureGates";

const DEV_TOOLS_GATE = "diduv_enable_dev_tools";

/** Whether developers' controls are visible. Who has left the real environment needs them to come back. */
export function useShowDeveloper(): boolean {
  const isOpen = useGate(DEV_TOOLS_GATE);
  const { isPackaged, environment } = usePreferencesStore((state) => state.preferences);
  return !isPackaged || environment !== "prod" || isOpen;
}
