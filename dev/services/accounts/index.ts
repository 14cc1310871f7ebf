import { randomText } from "./signInRequests";
import { SignInServer } from "./signInServer";

export { type Person, people } from "./people";

/** The maker's own sign-in. */
export class AccountServer extends SignInServer {
  constructor(key: string, violation: (text: string) => void) {
    super(key, violation, {
      name: "Orvel",
      path: "",
      clientId: "talkBridgeClients",
      scope: "openid offline_access email profile",
      redirect: /^(http:\/\/127\.0\.0\.1:\d+|orvel-voice:\/)\/auth\/callback$/,
      authorizeFields: { nonce: randomText(16) },
      claims: ({ name, email, assignedCell }, nonce) => ({ access: { assignedCell }, id: { email, name, nonce } }),
    });
  }
}
