import { createCipheriv, createDecipheriv, randomBytes } from "node:crypto";
import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { options } from "./options";

const PREFIX = Buffer.from("v10");

/** The key lies where the system's keyring would be: outside the user-data folder. */
function key(): Buffer {
  const file = options.keyring;
  if (!file) throw new Error("Encryption is not available.");
  try {
    mkdirSync(dirname(file), { recursive: true, mode: 0o700 });
    writeFileSync(file, randomBytes(32), { flag: "wx", mode: 0o600 });
  } catch {
    // It exists already.
  }
  return readFileSync(file);
}

export const safeStorage = {
  isEncryptionAvailable: (): boolean => options.keyring !== undefined,

  encryptString(text: string): Buffer {
    const nonce = randomBytes(12);
    const cipher = createCipheriv("aes-256-gcm", key(), nonce);
    const body = Buffer.concat([cipher.update(text, "utf8"), cipher.final()]);
    return Buffer.concat([PREFIX, nonce, cipher.getAuthTag(), body]);
  },

  decryptString(encrypted: Buffer): string {
    if (!encrypted.subarray(0, 3).equals(PREFIX)) {
      throw new Error("Error while decrypting the ciphertext provided to safeStorage.decryptString.");
    }
    const decipher = createDecipheriv("aes-256-gcm", key(), encrypted.subarray(3, 15));
    decipher.setAuthTag(encrypted.subarray(15, 31));
    return Buffer.concat([decipher.update(encrypted.subarray(31)), decipher.final()]).toString("utf8");
  },
};
