import { app, clipboard } from "electron";
import { getOrvelAuthState } from "../accounts/account";
import { systemLocale } from "../i18n/systemLocale";
import { getUiLocalePreference } from "../i18n/uiLocalePref";
import { getHeartbeatSnapshot, getRuntimeHealthSample } from "../logging/heartbeat";
import { flushLog, getLastMid, getSessionId, log } from "../logging/log";
import { getInstallId } from "../reporting/installId";
import { pseudonymize } from "../reporting/redactText";
import { osVersion } from "../reporting/system";
import { getUpdateChannel } from "../updater";
import { readSessionLog } from "./sessionLog";

/** Puts one line on the clipboard that tells support, once decoded, what happened. The user decides who gets it. */
export async function applyCopyDebugInfo(): Promise<void> {
  await flushLog();
  const report = collectDebugInfo();
  const text = Buffer.from(JSON.stringify(report)).toString("base64");
  clipboard.writeText(text);
  const { scope, lines } = report.log;
  log.info("Help", "debug info copied", { scope, lines: lines.length, bytes: text.length });
}

export function collectDebugInfo() {
  const { signedIn, email, accountId, organizationId } = getOrvelAuthState();
  return {
    reportId: `${getSessionId()}-${Date.now().toString(36)}`,
    capturedAt: new Date().toISOString(),
    app: appInfo(),
    ids: ids(),
    account: { signedIn, email, accountId, organizationId },
    session: sessionInfo(),
    health: healthInfo(),
    log: readSessionLog(),
  };
}

const appInfo = () => ({
  product: "Orvel Diduv App",
  version: app.getVersion(),
  channel: getUpdateChannel(),
  packaged: app.isPackaged,
  environment: getHeartbeatSnapshot()?.environment ?? null,
  platform: `${process.platform}-${process.arch}`,
  osVersion: osVersion(),
  shell: process.versions.electron,
  systemLocale: systemLocale(),
  uiLocale: getUiLocalePreference(),
});

/** The meeting's id stands here in both forms: support looks the meeting up by one and finds its reports by the other. */
function ids() {
  const mid = getLastMid();
  return {
    installId: getInstallId(),
    sid: getSessionId(),
    mid: mid ?? null,
    pseudoMid: pseudonymize(mid) ?? null,
  };
}

function sessionInfo() {
  const snapshot = getHeartbeatSnapshot();
  return {
    connected: snapshot?.connected ?? false,
    phase: snapshot?.phase ?? null,
    translationLanguage: snapshot?.language ?? null,
    botStatus: snapshot?.botStatus ?? null,
    conferenceStateStatus: snapshot?.conferenceStateStatus ?? null,
    translationPaused: snapshot?.isTranslationPaused ?? null,
    diduvEnabled: snapshot?.diduvEnabled ?? null,
    teamsLoggedIn: snapshot?.teamsLoggedIn ?? null,
  };
}

function healthInfo() {
  const latest = getRuntimeHealthSample();
  if (!latest) return null;
  const { lagMs, fps, queueMs, audioCtx } = latest.health;
  return { sampleAgeMs: latest.ageMs, lagMs, fps, queueMs, audioCtx };
}
