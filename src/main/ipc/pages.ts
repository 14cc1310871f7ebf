import type { WebContents } from "electron";
import {
  type Members,
  mainWindowMembers,
  notificationPillMembers,
  playbackPillMembers,
  transcriptMembers,
} from "../../common/bridges";
import type { SyncRequests } from "../../common/ipcEnvelope";

export type PageKind = "mainWindow" | "transcript" | "playbackPill" | "notificationPill";

const CLIPBOARD: (keyof SyncRequests)[] = ["clipboard:read-text", "clipboard:clear"];

const channels: Record<PageKind, ReadonlySet<string>> = {
  mainWindow: new Set([...sentBy(mainWindowMembers), ...CLIPBOARD]),
  // Its bridge script forwards the page's console and errors.
  transcript: new Set([...sentBy(transcriptMembers), "log:entry"]),
  playbackPill: new Set(sentBy(playbackPillMembers)),
  notificationPill: new Set(sentBy(notificationPillMembers)),
};

function sentBy(members: Members): string[] {
  return Object.values(members)
    .filter((member) => member.kind !== "event")
    .map((member) => member.channel);
}

const pages = new WeakMap<WebContents, PageKind>();

/** Tells which page a window shows. Before that its page may send nothing. */
export function registerPage(contents: WebContents, page: PageKind): void {
  pages.set(contents, page);
}

export function mayUseChannel(contents: WebContents, channel: string): boolean {
  const page = pages.get(contents);
  return page !== undefined && channels[page].has(channel);
}
