import { execFile } from "node:child_process";
import { promisify } from "node:util";
import { asRecord } from "../../common/json";
import { messageOf } from "../../common/logging";

const TIMEOUT_MS = 20_000;
const VALID = 0;

/**
 * Tells why a downloaded installer must not run, or null when it carries a valid signature of one of these publishers.
 * Whatever keeps the signature from being read is a refusal: the client's own check lets such files through.
 */
export async function refuseUnsigned(publishers: string[], file: string): Promise<string | null> {
  try {
    const signature = asRecord(JSON.parse(await readSignature(file)));
    if (signature?.Status !== VALID) return `signature status ${signature?.Status}`;
    const signer = commonName(String(asRecord(signature.SignerCertificate)?.Subject));
    return publishers.includes(signer) ? null : `signed by ${signer}`;
  } catch (err) {
    return `signature could not be read: ${messageOf(err)}`;
  }
}

async function readSignature(file: string): Promise<string> {
  // Inside single quotes only a quote has a meaning, and doubled it has none.
  const path = file.replaceAll("'", "''");
  const script = `[Console]::OutputEncoding = [Text.Encoding]::UTF8; Get-AuthenticodeSignature -LiteralPath '${path}' | ConvertTo-Json -Compress`;
  const args = ["-NoProfile", "-NonInteractive", "-Command", script];
  const options = { timeout: TIMEOUT_MS, windowsHide: true, maxBuffer: 16 * 1024 * 1024 };
  return (await promisify(execFile)("powershell.exe", args, options)).stdout;
}

/** The name in a certificate's subject, such as `CN="Orvel, Inc.", O=Orvel`. */
function commonName(subject: string): string {
  const [, quoted, plain] = subject.match(/(?:^|,\s*)CN=(?:"((?:[^"]|"")*)"|([^,]*))/) ?? [];
  return quoted?.replaceAll('""', '"') ?? plain?.trim() ?? "nobody";
}
