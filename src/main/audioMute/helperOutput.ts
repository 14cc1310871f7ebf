import { createInterface } from "node:readline";
import type { Readable } from "node:stream";
import { log } from "../logging/log";
import { parseLine } from "../nativeHelper/replies";
import { type MuteFailure, readReply } from "./muteReply";

const MAX_STDERR_LINES_LOGGED = 3;

/** Hands over the helper's first answer; what it says after that is of no interest. */
export function readFirstReply(
  stdout: Readable,
  displayName: string,
  onReply: (reply: "muted" | MuteFailure) => void,
): void {
  let hasReply = false;
  let hasNoise = false;
  createInterface({ input: stdout }).on("line", (text) => {
    if (hasReply || !text.trim()) return;
    const line = parseLine(text);
    if (!line) {
      if (!hasNoise) log.debug("AudioMute", "ignoring non-JSON stdout", { line: text.slice(0, 160) });
      hasNoise = true;
      return;
    }
    const reply = readReply(line, displayName);
    if (!reply) return;
    hasReply = true;
    onReply(reply);
  });
}

/** Logs the first complaints of a run; answers how to read the last one. */
export function readComplaints(stderr: Readable): () => string {
  let tail = "";
  let logged = 0;
  stderr.setEncoding("utf8").on("data", (chunk: string) => {
    const text = chunk.trim();
    if (!text) return;
    tail = text.slice(-500);
    if (logged++ < MAX_STDERR_LINES_LOGGED) log.debug("AudioMute", "native stderr", { text: text.slice(0, 500) });
  });
  return () => tail;
}
