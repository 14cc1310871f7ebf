import type { NotificationPillState } from "../../common/ipcContract";
import { hideNotificationPill, showNotificationPill } from "../floating/notificationPill";
import type { PromptContext } from "./detectedMeeting";

/** What the notification pill asks about: a meeting, or nothing but how it looks. */
export type PillContext = PromptContext | { readonly kind: "preview" };

let pillContext: PillContext | null = null;

export const getPillContext = () => pillContext;

/** Whether an offer still waits for its answer. Until then there is no other. */
export const isMeetingPromptPending = () => pillContext !== null && pillContext.kind !== "preview";

export function showInPill(ctx: PillContext, state: NotificationPillState): void {
  pillContext = ctx;
  showNotificationPill(state);
}

/** Answers what the pill had asked about. */
export function emptyPill(): PillContext | null {
  const ctx = pillContext;
  pillContext = null;
  hideNotificationPill();
  return ctx;
}
