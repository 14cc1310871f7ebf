import { existsSync } from "node:fs";
import { systemPreferences } from "electron";
import type { PermissionStatus } from "../../common/accounts";
import { log } from "../logging/log";
import { getAudioMuteHelperPath, readOutput, spawnHelper } from "../nativeHelper/helper";

/** Recording the system's sound is what macOS asks for before an application may mute another. */

type Command = "check-audio-permission" | "request-audio-permission";

/** A request waits for the user. */
const LIMIT_MS: Record<Command, number> = { "check-audio-permission": 3000, "request-audio-permission": 120_000 };
const SHARED_CHECK_MS = 10_000;

const AUDIO_STATUS = new Map<string, PermissionStatus>([
  ["granted", "granted"],
  ["denied", "denied"],
]);

let wasGranted = false;
let parseFailureLogged = false;
let check: { status: Promise<PermissionStatus | null>; startedAt: number } | undefined;

/** Once granted it stays so for this run: macOS takes it back only with a restart of the application. */
export async function screenRecordingStatus(): Promise<PermissionStatus> {
  if (process.platform !== "darwin") return "unsupported";
  if (wasGranted) return "granted";
  return remember(resolveStatus(await cachedAudioCheck(), systemPreferences.getMediaAccessStatus("screen")));
}

/** Has the system ask the user. */
export async function requestAudioCapture(): Promise<PermissionStatus> {
  if (process.platform !== "darwin") return "unsupported";
  log.info("Permissions", "user requested audio capture access");
  const status = remember((await audioCaptureStatus("request-audio-permission")) ?? "unknown");
  log.info("Permissions", "audio capture request finished", { status });
  return status;
}

function remember(status: PermissionStatus): PermissionStatus {
  wasGranted ||= status === "granted";
  return status;
}

/** Without the helper the system's own word counts, which knows nothing of sound without picture. */
function resolveStatus(helper: PermissionStatus | null, screen: string): PermissionStatus {
  if (helper) return helper;
  if (screen === "restricted") return "denied";
  return screen === "granted" || screen === "denied" ? screen : "unknown";
}

/** Several pages ask every two seconds: they share a check that runs, but never its result. */
function cachedAudioCheck(): Promise<PermissionStatus | null> {
  if (check && performance.now() - check.startedAt <= SHARED_CHECK_MS) return check.status;
  const status = audioCaptureStatus("check-audio-permission");
  const started = { status, startedAt: performance.now() };
  check = started;
  void status.finally(() => {
    if (check === started) check = undefined;
  });
  return status;
}

async function audioCaptureStatus(command: Command): Promise<PermissionStatus | null> {
  const answer = await runAudioHelper(command);
  return answer === null ? null : (AUDIO_STATUS.get(answer) ?? "unknown");
}

async function runAudioHelper(command: Command): Promise<string | null> {
  if (!existsSync(getAudioMuteHelperPath())) return null;
  let output: string | null = null;
  try {
    output = await readOutput(spawnHelper([command], { stdio: ["ignore", "pipe", "ignore"] }), LIMIT_MS[command]);
    return output === null ? null : String(JSON.parse(output.trim())?.status);
  } catch (err) {
    if (output !== null) warnUnparsable(err, output);
    return null;
  }
}

function warnUnparsable(err: unknown, output: string): void {
  if (parseFailureLogged) return;
  parseFailureLogged = true;
  const message = "audio-permission helper output was not parseable, reporting unknown";
  log.warn("Permissions", message, { err, output: output.slice(0, 200) });
}
