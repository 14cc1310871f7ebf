import { useCallback, useEffect, useState } from "react";
import type { PermissionsSnapshot } from "../../common/accounts";
import { desktop } from "../desktop";

const POLL_INTERVAL_MS = 2000;

/** What anybody on this page learned last: the next to ask starts from it instead of from nothing. */
let lastSnapshot: PermissionsSnapshot | null = null;

/** The system's permissions, which change outside the application: asked again on each visit, and with `poll` all the time. */
export function useMacPermissions({ poll = false } = {}) {
  const [permissions, setPermissions] = useState(lastSnapshot);

  const refresh = useCallback(async () => {
    try {
      const snapshot = await desktop()?.getPermissions();
      if (!snapshot) return;
      lastSnapshot = snapshot;
      setPermissions(snapshot);
    } catch {
      // What was known before still stands.
    }
  }, []);

  useEffect(() => {
    void refresh();
    window.addEventListener("focus", refresh);
    const timer = poll ? setInterval(refresh, POLL_INTERVAL_MS) : undefined;
    return () => {
      window.removeEventListener("focus", refresh);
      clearInterval(timer);
    };
  }, [poll, refresh]);

  return { permissions, refresh };
}
