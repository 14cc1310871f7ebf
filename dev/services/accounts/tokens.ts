import { createHmac, timingSafeEqual } from "node:crypto";

export type Claims = Record<string, unknown>;

/** Signs tokens, and knows its own again in the next run: whoever is signed in stays so when the services restart. */
export class TokenSigner {
  constructor(private readonly key: string) {}

  sign(claims: Claims): string {
    const body = [{ alg: "HS256", typ: "JWT" }, claims].map(encode).join(".");
    return `${body}.${this.#signature(body)}`;
  }

  /** The claims of a token of this signer that hasn't expired. */
  verify(token: string, now = Date.now()): Claims | undefined {
    const end = token.lastIndexOf(".");
    const signature = Buffer.from(token.slice(end + 1));
    const expected = Buffer.from(this.#signature(token.slice(0, end)));
    if (signature.length !== expected.length || !timingSafeEqual(signature, expected)) return undefined;
    const claims = JSON.parse(Buffer.from(token.split(".")[1]!, "base64url").toString()) as Claims;
    return Number(claims.exp ?? Number.POSITIVE_INFINITY) * 1000 > now ? claims : undefined;
  }

  #signature(body: string): string {
    return createHmac("sha256", this.key).update(body).digest("base64url");
  }
}

const encode = (part: Claims) => Buffer.from(JSON.stringify(part)).toString("base64url");
