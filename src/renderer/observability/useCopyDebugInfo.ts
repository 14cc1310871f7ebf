import { useEffect, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { desktop } from "../desktop";

const RESULT_SHOWN_MS = 2000;

/** A button's label and action that put the details of the last meeting on the clipboard, for support. */
export function useCopyDebugInfo(restingLabel?: string): { label: string; copy: () => void } {
  const { t } = useTranslation();
  const [state, setState] = useState<"action" | "copied" | "failed">("action");
  const isBusy = useRef(false);

  useEffect(() => {
    if (state === "action") return;
    const timer = setTimeout(setState, RESULT_SHOWN_MS, "action");
    return () => clearTimeout(timer);
  }, [state]);

  async function copy(): Promise<void> {
    const bridge = desktop();
    if (isBusy.current) return;
    isBusy.current = true;
    // Shown anew each time, so that the result of a second press stays as long as that of the first.
    setState("action");
    const wasCopied = await (bridge?.helpCopyDebugInfo() ?? Promise.reject()).then(
      () => true,
      () => false,
    );
    isBusy.current = false;
    setState(wasCopied ? "copied" : "failed");
  }

  const label = state === "action" && restingLabel ? restingLabel : t(`help.copyDebugInfo.${state}`);
  return { label, copy: () => void copy() };
}
