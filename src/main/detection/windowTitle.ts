import { MEET_HOST } from "../../common/meetingLinks/hosts";
import type { JoinableMeeting } from "./joinableMeeting";

/** Stands alone in a title: between its ends, white space, dashes of any kind and bars. */
const alone = (text: string, flags = "") =>
  new RegExp(String.raw`(?:^|[\s\p{Pd}|])(${text})(?=$|[\s\p{Pd}|])`, `u${flags}`);
const MEET_MARKER = alone("meet", "i");
const MEET_CODE_IN_TITLE = alone("[a-z]{3}-[a-z]{4}-[a-z]{3}");
const ZOOM_WEB_TITLE = /\bzoom meeting\b/i;

/** The meeting that a browser window's title tells of. Zoom's titles name no meeting, so there is no link. */
export function meetingFromTitle(title: string): JoinableMeeting | null {
  const code = MEET_MARKER.test(title) && MEET_CODE_IN_TITLE.exec(title)?.[1];
  if (code) return { platform: "meet", meetingUrl: `https://${MEET_HOST}/${code}`, key: `meet:${code}` };
  return ZOOM_WEB_TITLE.test(title) ? { platform: "zoom", meetingUrl: null, key: "zoom:untitled" } : null;
}
