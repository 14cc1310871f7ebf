/** A failure that belongs to normal use, such as a list asked for while signed out. The page sees it, the log doesn't. */
export class ExpectedIpcError extends Error {
  override name = "ExpectedIpcError";
}

const NOT_TRANSIENT = /net::ERR_(CERT|BAD_SSL_|SSL_|PROXY_|TUNNEL_|BLOCKED_BY_CLIENT)/;

/** Whether a failure only means that the machine is offline or the server out of reach. */
export function isTransientNetError(message: string): boolean {
  return message.includes("net::ERR_") && !NOT_TRANSIENT.test(message);
}
