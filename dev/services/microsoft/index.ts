import { z } from "zod";
import { serviceSettings } from "../../../src/common/serviceSettings";
import { SignInServer } from "../accounts/signInServer";
import type { Routes } from "../server";
import { graphRoutes } from "./graph";
import { TeamsUser } from "./teamsUser";

export { graphError } from "./graph";
export { type TeamsMeeting, type TeamsUser, teamsMeeting } from "./teamsUser";

const SCOPE = "User.Read Calendars.Read Presence.Read Chat.Read OnlineMeetings.Read offline_access";

/** Microsoft's identity platform, and Graph for those who have signed in there. */
export class MicrosoftServer extends SignInServer {
  /** Whoever signs in here is this user of Teams. */
  readonly user = new TeamsUser();
  readonly graph: Routes;

  constructor(key: string, violation: (text: string) => void) {
    // A key of its own: no token of the maker's account opens Graph.
    super(`${key} Microsoft`, violation, {
      name: "Microsoft",
      path: "/common/oauth2/v2.0",
      clientId: serviceSettings.microsoft.clientId,
      scope: SCOPE,
      redirect: /^orvel-voice:\/\/teams-auth\/callback$/,
      authorizeFields: { prompt: z.literal("select_account") },
      tokenFields: { scope: z.literal(SCOPE) },
    });
    this.graph = graphRoutes({ user: this.user, personOf: (request) => this.personOf(request), violation });
  }
}
