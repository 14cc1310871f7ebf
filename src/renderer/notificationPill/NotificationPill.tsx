import { useEffect, useState } from "react";
import type { NotificationPillApi } from "../../common/bridges";
import type { NotificationPillState } from "../../common/ipcContract";
import { Prompt } from "./Prompt";
import "./notificationPill.css";

declare global {
  interface Window {
    notificationPillAPI?: NotificationPillApi;
  }
}

/** Shows the newest prompt. Each one starts afresh: whatever the one before was about to do is called off. */
export function NotificationPill() {
  const [prompts, setPrompts] = useState<{ count: number; newest?: NotificationPillState }>({ count: 0 });

  useEffect(() => {
    const unsubscribe = window.notificationPillAPI?.onState((newest) =>
      setPrompts(({ count }) => ({ count: count + 1, newest })),
    );
    window.notificationPillAPI?.ready();
    return unsubscribe;
  }, []);

  return prompts.newest && <Prompt key={prompts.count} state={prompts.newest} />;
}
