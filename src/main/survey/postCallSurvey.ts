import { app } from "electron";
import type { Events } from "../../common/ipcContract";
import { asRecord } from "../../common/json";
import type { PostCallSurveySnapshot } from "../../common/meeting";
import { serviceSettings } from "../../common/serviceSettings";
import { onIpc } from "../ipc";
import { log } from "../logging/log";
import { osVersion } from "../reporting/system";
import { isMeetingForgotten } from "../state/forgottenMeeting";
import { openExternal } from "../windows/openExternal";

type SurveyEvent = "post-call-survey:show" | "post-call-survey:hide";

interface SurveyDeps {
  /** Tells the main window, when there is one. */
  send<C extends SurveyEvent>(channel: C, ...args: Parameters<Events[C]>): void;
  focusMainWindow(): void;
}

/** The last survey that was offered in this run. */
let lastTrigger: { platform: string; durationS: number } | undefined;

/** The survey's page, told about the call but not about who was in it. */
export function buildSurveyUrl(snapshot: PostCallSurveySnapshot, base = serviceSettings.survey): string {
  const url = new URL(base);
  const answers = {
    platform: snapshot.platform,
    call_duration_seconds: snapshot.callDurationSeconds,
    target_language: snapshot.targetLanguage,
    companion_version: app.getVersion(),
    session_id: snapshot.sessionId,
    os: process.platform === "darwin" ? "mac" : "windows",
    os_version: osVersion(),
    diduv_enabled: snapshot.diduvEnabled,
    subtitles_enabled: true,
    had_error: snapshot.hadError,
    connection_path: snapshot.connectionPath,
    was_host: snapshot.wasHost,
    language_changes_count: snapshot.languageChangesCount,
    translation_paused: snapshot.translationPaused,
  };
  for (const [name, value] of Object.entries(answers)) url.searchParams.set(name, String(value));
  return url.href;
}

/** Offers a survey after some calls, and opens it for whoever accepts. */
export function registerPostCallSurveyIpc({ send, focusMainWindow }: SurveyDeps): void {
  onIpc("post-call-survey:trigger", (_sender, snapshot) => {
    // The user has just had everything deleted, this meeting included.
    if (isMeetingForgotten() || !asRecord(snapshot)) return;
    const { platform, callDurationSeconds: durationS } = snapshot;
    try {
      const address = buildSurveyUrl(snapshot);
      lastTrigger = { platform, durationS };
      log.info("Survey", "trigger received", lastTrigger);
      send("post-call-survey:show", address);
      focusMainWindow();
    } catch (err) {
      log.error("Survey", "trigger failed", { err, platform });
    }
  });
  onIpc("post-call-survey:dismiss", () => {
    log.info("Survey", "dismiss received", lastTrigger ?? { platform: "unknown" });
    send("post-call-survey:hide");
  });
  onIpc("post-call-survey:open", async (_sender, address) => {
    if (typeof address !== "string" || !URL.canParse(address)) return;
    const { protocol, host, href } = new URL(address);
    if (protocol !== "https:" || host !== new URL(serviceSettings.survey).host) {
      log.warn("Survey", "open rejected: non-allowlisted url", { host });
      return;
    }
    await openExternal(href);
    send("post-call-survey:hide");
  });
}
