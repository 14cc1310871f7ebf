import { log } from "../logging/log";
import { getAccessToken, getIdToken } from "./tokenStore";

/** A token's claims, for display and for choosing a server. Its signature is the servers' business. */
export function decodeJwtPayload(token: string): Record<string, unknown> | null {
  const payload = token.split(".")[1];
  if (payload === undefined) return null;
  try {
    return JSON.parse(Buffer.from(payload, "base64url").toString("utf8"));
  } catch (err) {
    log.warn("Orvel", "JWT decode failed", { err });
    return null;
  }
}

function textClaim(token: string | null, claim: string): string | null {
  const value = token === null ? null : decodeJwtPayload(token)?.[claim];
  return typeof value === "string" ? value : null;
}

const claimOfEither = (claim: string) => textClaim(getAccessToken(), claim) ?? textClaim(getIdToken(), claim);

export function getOrvelUserInfo(): { email: string | null; name: string | null } {
  return { email: textClaim(getIdToken(), "email"), name: textClaim(getIdToken(), "name") };
}

export const getOrvelAccountId = () => claimOfEither("sub");

/** The cell of the backends that serves this account. */
export function getAssignedCell(): string | null {
  const cell = claimOfEither("assignedCell");
  return cell?.trim() ? cell : null;
}
