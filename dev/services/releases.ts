import { createHash } from "node:crypto";
import { Readable } from "node:stream";
import { setTimeout as wait } from "node:timers/promises";
import { serviceSettings } from "../../src/common/serviceSettings";
import type { Handler, Routes } from "./server";

const FOLDER = new URL(serviceSettings.releases).pathname;
const PARTS = 6;
/** Update clients tell their progress once a second. */
const PART_MS = 500;

/** The feed of released versions, as the packager writes it: a description for each channel and system, and one file. */
export class ReleaseFeed {
  readonly #versions = { latest: "1.0.0", beta: "1.0.0" };
  readonly #file = Buffer.alloc(60_000, "new version");
  #isDamaged = false;

  constructor(private readonly violation: (text: string) => void) {}

  /** Brings a version out. Whoever tests new versions also gets those for everybody. */
  publish(version: string, channel: "latest" | "beta" = "latest"): void {
    this.#versions.beta = version;
    if (channel === "latest") this.#versions.latest = version;
  }

  /** From now on the files that are sent are not those that were published. */
  damage(): void {
    this.#isDamaged = true;
  }

  readonly routes: Routes = {
    [`GET ${FOLDER}/latest.yml`]: (request) => this.#describe(request, "latest", "exe"),
    [`GET ${FOLDER}/beta.yml`]: (request) => this.#describe(request, "beta", "exe"),
    [`GET ${FOLDER}/latest-mac.yml`]: (request) => this.#describe(request, "latest", "zip"),
    [`GET ${FOLDER}/beta-mac.yml`]: (request) => this.#describe(request, "beta", "zip"),
    [`GET ${FOLDER}/update.exe`]: () => this.#send(),
    [`GET ${FOLDER}/update.zip`]: () => this.#send(),
    // Clients ask for it to fetch only what has changed, and can do without.
    [`GET ${FOLDER}/update.exe.blockmap`]: missing,
    [`GET ${FOLDER}/update.zip.blockmap`]: missing,
  };

  #describe({ headers }: Request, channel: "latest" | "beta", ending: string): Response {
    if (headers.get("x-user-staging-id")) this.violation("a look for updates tells who asks");
    const sha512 = createHash("sha512").update(this.#file).digest("base64");
    // Started by itself, a downloaded installer fails outside Windows. The program for administrators can be played.
    const isAdminRightsRequired = ending === "exe";
    const file = { url: `update.${ending}`, sha512, size: this.#file.length, isAdminRightsRequired };
    const description = { version: this.#versions[channel], files: [file], path: file.url, sha512 };
    // Every JSON text is a YAML text, too.
    return new Response(JSON.stringify({ ...description, releaseDate: "2026-01-01T00:00:00.000Z" }));
  }

  #send(): Response {
    const file = this.#isDamaged ? Buffer.alloc(this.#file.length, "something else") : this.#file;
    return new Response(inParts(file), { headers: { "Content-Length": `${file.length}` } });
  }
}

const missing: Handler = () => new Response(null, { status: 404 });

const inParts = (file: Buffer) => Readable.toWeb(Readable.from(parts(file))) as ReadableStream;

async function* parts(file: Buffer): AsyncGenerator<Buffer> {
  const size = file.length / PARTS;
  for (let part = 0; part < PARTS; part++) {
    yield file.subarray(part * size, (part + 1) * size);
    await wait(PART_MS);
  }
}
