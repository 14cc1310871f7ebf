import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { refreshOutputDevice } from "../audio/outputContext";
import { toast } from "../design-system";
import { log } from "../observability/log";
import { eventBus } from "../page/eventBus";

const OUTPUT_DEVICE_UNAVAILABLE_TOAST_ID = "output-device-unavailable";

/** Follows the chosen loudspeaker or headset as it comes and goes, and tells the user when it is gone. */
export function useOutputDevice(): void {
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

  useEffect(() => {
    const onChange = () => {
      log.debug("Audio", "audio devices changed, re-checking output routing");
      refreshOutputDevice();
    };
    navigator.mediaDevices?.addEventListener("devicechange", onChange);
    return () => navigator.mediaDevices?.removeEventListener("devicechange", onChange);
  }, []);
}
