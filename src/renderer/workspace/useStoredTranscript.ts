import { useEffect, useState } from "react";
import { type MeetingHistoryEntry, meetingKey, type TranscriptMessage } from "../../common/history";
import { loadTranscript } from "../meeting/pastMeetings/pastMeetings";

interface StoredTranscript {
  /** The meeting that the messages belong to. */
  key: string;
  messages: TranscriptMessage[];
}

/** A past meeting's messages; null until they are here. One that can't be loaded has none. */
export function useStoredTranscript(meeting: MeetingHistoryEntry | null): TranscriptMessage[] | null {
  const key = meeting && meetingKey(meeting);
  const [loaded, setLoaded] = useState<StoredTranscript | null>(null);

  useEffect(() => {
    if (key === null) return;
    let isWanted = true;
    const keep = (messages: TranscriptMessage[] = []) => {
      if (isWanted) setLoaded({ key, messages });
    };
    loadTranscript(key).then(
      (transcript) => keep(transcript?.messages),
      () => keep(),
    );
    return () => {
      isWanted = false;
    };
  }, [key]);

  return loaded && loaded.key === key ? loaded.messages : null;
}
