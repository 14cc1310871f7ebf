import fs from "node:fs";
import { join } from "node:path";
import { type Envelope, type OfflineStore, parseEnvelope, serializeEnvelope } from "@sentry/core";
import { app } from "electron";
import { log } from "../logging/log";

/** A computer that is offline for weeks must not fill its disk. */
const MAX_WAITING = 30;

const folder = () => join(app.getPath("userData"), "error-reports");
const pathOf = (place: number) => join(folder(), `${place}.envelope`);

/** The places of all reports that wait, the oldest first. */
function waiting(): number[] {
  if (!fs.existsSync(folder())) return [];
  return fs
    .readdirSync(folder())
    .map((name) => Number.parseInt(name, 10))
    .filter(Number.isSafeInteger)
    .sort((a, b) => a - b);
}

function write(place: number, text: string | Uint8Array): void {
  fs.mkdirSync(folder(), { recursive: true, mode: 0o700 });
  fs.writeFileSync(pathOf(place), text, { mode: 0o600 });
}

/** Reports that could not be delivered yet, a file each. They are scrubbed already. */
export const reportQueue: OfflineStore = {
  async push(envelope) {
    const places = waiting();
    if (places.length < MAX_WAITING) write((places.at(-1) ?? 0) + 1, serializeEnvelope(envelope));
  },
  async unshift(envelope) {
    write((waiting()[0] ?? 0) - 1, serializeEnvelope(envelope));
  },
  async shift() {
    for (const place of waiting()) {
      const envelope = take(pathOf(place));
      if (envelope) return envelope;
    }
    return undefined;
  },
};

/** None when the file is damaged, as by a power cut: the reports behind it go all the same. */
function take(file: string): Envelope | null {
  try {
    const text = fs.readFileSync(file, "utf8");
    fs.unlinkSync(file);
    return parseEnvelope(text);
  } catch {
    return null;
  }
}

/** What waits when consent is withdrawn must not leave with the next one. */
export function dropWaitingReports(): void {
  try {
    fs.rmSync(folder(), { recursive: true, force: true });
  } catch (err) {
    log.warn("Sentry", "waiting reports could not be deleted", { err });
  }
}
