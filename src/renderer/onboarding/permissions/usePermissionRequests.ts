import { useState } from "react";
import { desktop } from "../../desktop";
import type { Pane } from "./walk";

const open: Record<Pane, () => void> = {
  screenRecording: () => desktop()?.openScreenRecordingSettings(),
  accessibility: () => desktop()?.openAccessibilitySettings(),
  fullDiskAccess: () => desktop()?.openFullDiskAccessSettings(),
};

/** Asks macOS for a permission, or leads to its settings. Who was asked once is sent to the settings the next time. */
export function usePermissionRequests(refresh: () => Promise<void>) {
  const [asked, setAsked] = useState<readonly Pane[]>([]);
  const [isPending, setPending] = useState(false);

  async function request(pane: Pane): Promise<void> {
    setAsked((before) => [...before, pane]);
    if (pane === "accessibility") return void desktop()?.requestAccessibility();
    setPending(true);
    try {
      await desktop()?.requestAudioCapture();
      await refresh();
    } catch {
      // The next look at the permissions tells.
    } finally {
      setPending(false);
    }
  }

  function openSettings(pane: Pane): void {
    setAsked((before) => before.filter((other) => other !== pane));
    open[pane]();
  }

  return { asked, isPending, request, openSettings };
}
