import { app } from "electron";
import { detectPlatformFromUrl, urlHost } from "../../common/meetingLinks/hosts";
import { resolveOrvelAuthCallback } from "../accounts/browserLogin";
import { getTeamsUserId } from "../accounts/microsoft/teams";
import { resolveTeamsAuthCallback } from "../accounts/microsoft/tokens";
import { DEEPLINK_SCHEME, findDeeplinkInArgv, parseDeeplink } from "../deeplink/links";
import { deeplinks } from "../deeplink/queue";
import { autoConnectToMeeting } from "../detection/joinEntry";
import { log } from "../logging/log";
import { focusMainWindow } from "../windows/mainWindow";

/** The part of a link that may be logged: the rest can hold codes and passwords. */
function linkAction(link: string): string {
  return link.replace(/^[a-z-]+:\/\//i, "").split(/[/?]/, 1)[0]!;
}

/** Follows a link that the system handed over. */
export function handleIncomingDeeplink(link: string): void {
  if (resolveOrvelAuthCallback(link) || resolveTeamsAuthCallback(link)) {
    focusMainWindow();
    return;
  }
  const join = parseDeeplink(link);
  if (!join) {
    log.warn("Deeplink", "ignoring unparsable url", { action: linkAction(link) });
    return;
  }
  log.info("Deeplink", "joining meeting from deeplink", {
    host: urlHost(join.meetingUrl),
    hasUrl: true,
    hasPrefilledCode: join.prefilledCode !== null,
  });
  focusMainWindow();
  const { participantId, ...meeting } = join;
  void autoConnectToMeeting({
    ...meeting,
    teamsUserId: detectPlatformFromUrl(join.meetingUrl) === "teams" ? (participantId ?? getTeamsUserId()) : null,
    trigger: participantId ? "teams-sidebar" : "deeplink",
  });
}

/** Makes this application the one that the system opens its links with; a build from source only on request. */
export function registerDeeplinkProtocol(): void {
  const fields = { scheme: DEEPLINK_SCHEME };
  if (!app.isPackaged && process.env.VCA_CLAIM_DEEPLINK !== "1") {
    log.info("Deeplink", "protocol registration skipped in dev", fields);
    return;
  }
  // A build from source runs in a program that has to be told which application. After "--" nothing in a link can be
  // taken for a switch.
  const args = app.isPackaged ? ["--"] : [app.getAppPath(), "--"];
  app.setAsDefaultProtocolClient(DEEPLINK_SCHEME, process.execPath, args);
  log.info("Deeplink", "protocol handler registered", fields);
}

/** Start-up is over: follows the link that waits, else the one this process was started with. */
export function openDeeplinks(): void {
  deeplinks.open(handleIncomingDeeplink, findDeeplinkInArgv(process.argv));
}
