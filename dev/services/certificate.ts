import { createHash, X509Certificate } from "node:crypto";
import { linkSync, mkdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { generate } from "selfsigned";

export interface Certificate {
  /** The PEM file to trust. It holds the key as well, so that both always belong together. */
  path: string;
  pem: string;
  /** For Chromium's `--ignore-certificate-errors-spki-list`. */
  spkiHash: string;
}

const TEN_YEARS = 10 * 365 * 24 * 3600 * 1000;

/** The certificate for these names from `folder`, made there at the first start. */
export async function loadCertificate(folder: string, names: readonly string[]): Promise<Certificate> {
  const path = join(folder, `${createHash("sha256").update(names.join()).digest("hex").slice(0, 12)}.pem`);
  const pem = read(path) ?? (await create(path, names));
  const spki = new X509Certificate(pem).publicKey.export({ type: "spki", format: "der" });
  return { path, pem, spkiHash: createHash("sha256").update(spki).digest("base64") };
}

function read(path: string): string | undefined {
  try {
    return readFileSync(path, "utf8");
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === "ENOENT") return undefined;
    throw error;
  }
}

async function create(path: string, names: readonly string[]): Promise<string> {
  const { private: key, cert } = await generate([{ name: "commonName", value: "Orvel Diduv local services" }], {
    keyType: "ec",
    algorithm: "sha256",
    notAfterDate: new Date(Date.now() + TEN_YEARS),
    extensions: [
      {
        name: "subjectAltName",
        altNames: [...names.map((value) => ({ type: 2 as const, value })), { type: 7, ip: "127.0.0.1" }],
      },
    ],
  });
  mkdirSync(join(path, ".."), { recursive: true });
  const draft = `${path}.${process.pid}.${Math.random().toString(36).slice(2)}`;
  writeFileSync(draft, `${cert.trim()}\n${key.trim()}\n`, { mode: 0o600 });
  try {
    // A link never replaces a file: when several start at once, all use the certificate that was there first.
    linkSync(draft, path);
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== "EEXIST") throw error;
  } finally {
    rmSync(draft);
  }
  return readFileSync(path, "utf8");
}
