import { detectPlatformFromUrl } from "../../common/meetingLinks/hosts";
import { log } from "../logging/log";
import { copyZoomInviteLinkText, readTeamsJoinLink } from "../nativeHelper/queries";

/** What Zoom calls the control that copies its invite link, in the languages it speaks. */
const INVITE_LINK_NEEDLES = [
  "invite link",
  "einladungslink",
  "invitation",
  "invitación",
  "convite",
  "invito",
  "uitnodigingslink",
  "招待リンク",
  "邀请链接",
  "邀請連結",
  "초대 링크",
  "приглашени",
];
const URL_PATTERN = /https?:\/\/[^\s<>"']+/g;

let inFlightCapture: Promise<string | null> | null = null;

/** The invite link of the meeting in Zoom's own application on macOS. Zoom can be asked only once at a time. */
export function captureZoomInviteLink(): Promise<string | null> {
  inFlightCapture ??= askZoom().finally(() => {
    inFlightCapture = null;
  });
  return inFlightCapture;
}

async function askZoom(): Promise<string | null> {
  const { status, text } = await copyZoomInviteLinkText(INVITE_LINK_NEEDLES);
  const link = firstZoomUrl(text ?? "");
  log.info("ZoomCapture", link ? "captured invite link" : "no invite link", { status });
  return link;
}

/** An invitation may hold other addresses, too. */
function firstZoomUrl(text: string): string | null {
  return text.match(URL_PATTERN)?.find((address) => detectPlatformFromUrl(address) === "zoom") ?? null;
}

/** The join link of the meeting in Teams' own application on macOS. */
export async function captureTeamsJoinLink(): Promise<string | null> {
  const { status, text } = await readTeamsJoinLink();
  const link = text && detectPlatformFromUrl(text) === "teams" ? text : null;
  log.info("TeamsCapture", link ? "captured join link" : "no join link", { status });
  return link;
}
