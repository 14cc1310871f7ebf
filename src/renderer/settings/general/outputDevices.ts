import { useEffect, useState } from "react";
import { log } from "../../observability/log";

/** Other names that the system gives its standard device. */
const ALIASES = ["default", "communications"];

type OutputDevice = Pick<MediaDeviceInfo, "deviceId" | "label">;

/** The loudspeakers and headsets of this moment. Null until the system has answered: then nothing is known to be missing. */
export function useOutputDevices(): readonly OutputDevice[] | null {
  const [devices, setDevices] = useState<readonly OutputDevice[] | null>(null);
  useEffect(() => {
    const { mediaDevices } = navigator;
    if (!mediaDevices) return;
    async function enumerate(reason: string): Promise<void> {
      try {
        const all = await mediaDevices.enumerateDevices();
        const outputs = all.filter(({ kind, deviceId }) => kind === "audiooutput" && !ALIASES.includes(deviceId));
        setDevices(outputs);
        log.info("Settings", "audio output devices enumerated", { reason, count: outputs.length });
      } catch (err) {
        log.warn("Settings", "enumerating audio output devices failed", { err, reason });
      }
    }
    const onChange = () => void enumerate("devicechange");
    void enumerate("mount");
    mediaDevices.addEventListener("devicechange", onChange);
    return () => mediaDevices.removeEventListener("devicechange", onChange);
  }, []);
  return devices;
}
