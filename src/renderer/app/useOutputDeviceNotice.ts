import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { toast } from "../design-system";
import { eventBus } from "../protocol/eventBus";

const OUTPUT_DEVICE_UNAVAILABLE_TOAST_ID = "output-device-unavailable";

/** Tells the user when the chosen loudspeaker or headset is gone. */
export function useOutputDeviceNotice(): void {
  const { t } = useTranslation();
  useEffect(() => {
    const warn = () =>
      void toast.warning(t("notifications.outputDeviceUnavailableTitle"), {
        id: OUTPUT_DEVICE_UNAVAILABLE_TOAST_ID,
        description: t("notifications.outputDeviceUnavailableMessage"),
      });
    eventBus.on("audio.outputDeviceUnavailable", warn);
    return () => eventBus.off("audio.outputDeviceUnavailable", warn);
  }, [t]);
}
