import type { PermissionsSnapshot } from "../../../common/accounts";

export type Pane = keyof PermissionsSnapshot;

/** What macOS can allow, the most important first. */
const PANE_ORDER: readonly Pane[] = ["screenRecording", "accessibility", "fullDiskAccess"];
const OPTIONAL: readonly Pane[] = ["fullDiskAccess"];

export const panesToWalk = (snapshot: PermissionsSnapshot): Pane[] =>
  PANE_ORDER.filter((pane) => snapshot[pane] !== "granted");

/** What the application can't do without. */
export const panesRequired = (snapshot: PermissionsSnapshot): Pane[] =>
  panesToWalk(snapshot).filter((pane) => !OPTIONAL.includes(pane));

export type PaneAction = "granted" | "allow" | "openSettings";

/** The system asks for some permissions itself, but only once; the others are in its settings alone. */
export function paneAction(status: PermissionsSnapshot[Pane] | undefined, pane: Pane): PaneAction {
  if (status === "granted") return "granted";
  if (pane === "fullDiskAccess") return "openSettings";
  return status === "denied" && pane !== "accessibility" ? "openSettings" : "allow";
}
