import { type ClipboardEvent, type RefObject, useEffect, useRef, useState } from "react";
import type { MeetingPlatform } from "../../common/meeting";
import { detectPlatformFromUrl } from "../../common/meetingLinks/hosts";
import { extractMeetingTarget, parseMeetingTarget } from "../../common/meetingLinks/parse";
import { onEachVisit } from "../app/onEachVisit";
import { readClipboard } from "../stores/clipboard";

interface LinkText {
  text: string;
  /** The backend cell that the pasted link asked for. */
  cell: string | null;
  /** Where a link leads that was filled in for the user; null once the user types. */
  pastedPlatform: MeetingPlatform | null;
}

export interface MeetingLink extends LinkText {
  /** The field, while it is on screen. */
  field: RefObject<HTMLInputElement | null>;
  type(text: string): void;
  paste(event: ClipboardEvent): void;
}

/** The link last filled in for the user: once used or cleared, it must not come back on the next focus. */
let lastFilledLink: string | null = null;

/** A field for a meeting link that takes it from the clipboard by itself whenever the user comes to the window. */
export function useMeetingLink(): MeetingLink {
  const [link, setLink] = useState<LinkText>({ text: "", cell: null, pastedPlatform: null });
  const field = useRef<HTMLInputElement>(null);

  useEffect(() => {
    async function fillFromClipboard(): Promise<void> {
      field.current?.focus();
      if (!isEmpty(field.current)) return;
      const found = knownMeetingLink(await readClipboard());
      // Meanwhile the user may have typed, or a second reading may have filled the field.
      if (!found || found.text === lastFilledLink || !isEmpty(field.current)) return;
      lastFilledLink = found.text;
      setLink(found);
    }
    return onEachVisit(() => void fillFromClipboard());
  }, []);

  return {
    ...link,
    field,
    type: (text) => setLink({ text, cell: null, pastedPlatform: null }),
    paste(event) {
      const pasted = event.clipboardData.getData("text/plain");
      const target = extractMeetingTarget(pasted);
      if (!target || (target.meetingUrl === pasted && !target.cell)) return;
      // An invitation or a wrapped link: only the meeting's own link is of use, and it replaces the whole text.
      event.preventDefault();
      lastFilledLink = target.meetingUrl;
      setLink({
        text: target.meetingUrl,
        cell: target.cell,
        pastedPlatform: detectPlatformFromUrl(target.meetingUrl),
      });
    },
  };
}

/** A field that isn't on screen takes no link. */
const isEmpty = (field: HTMLInputElement | null) => field?.value.trim() === "";

/** The meeting link in the clipboard's text. Nothing is filled in unasked that might not be a meeting. */
function knownMeetingLink(clipboard: string | null): LinkText | null {
  const target = extractMeetingTarget(clipboard?.trim() ?? "");
  const pastedPlatform = target && detectPlatformFromUrl(target.meetingUrl);
  if (!target || !pastedPlatform || !parseMeetingTarget(target.meetingUrl)) return null;
  return { text: target.meetingUrl, cell: target.cell, pastedPlatform };
}
