import { randomUUID } from "node:crypto";
import type { ReplayDescription } from "../../common/initialState";
import type { Events } from "../../common/ipcContract";
import { onIpc } from "../ipc";
import { log } from "../logging/log";
import { FixtureRunner } from "./FixtureRunner";
import { loadReplayFixture, type ReplayFixture } from "./fixture";
import { prepareRecordingDirectory, VcaRecordingWriter } from "./VcaRecordingWriter";

let fixture: ReplayFixture | null = null;
let description: ReplayDescription | null = null;
let runner: FixtureRunner | null = null;
let writer: VcaRecordingWriter | null = null;

/** The recorded meeting that this run plays in place of real ones, for the main window. */
export const getReplayDescription = () => description;
export const isRecordingEnabled = () => writer !== null;

/** Loads the recording that a developer wants to see. Raises what is wrong with it, in words for the error box. */
export function loadReplay(path: string): void {
  fixture = loadReplayFixture(path);
  description = {
    fixtureName: fixture.name,
    conferenceId: `replay-${Date.now()}-${randomUUID().slice(0, 8)}`,
    title: `Replay: ${fixture.name}`,
    targetLanguage: fixture.targetLanguage,
  };
}

/** Lets the meetings of this run be recorded into a folder. Raises why it can't be used. */
export function enableRecording(path: string): void {
  writer = new VcaRecordingWriter(prepareRecordingDirectory(path));
}

export function logIgnoredActions(): void {
  if (!fixture || fixture.ignoredActions.length === 0) return;
  log.info("Replay", "Ignoring recorded control-plane actions", { actions: fixture.ignoredActions.join(",") });
}

type SendToMainWindow = (channel: "replay:vca-message", ...args: Parameters<Events["replay:vca-message"]>) => void;

export function registerReplayIpc(send: SendToMainWindow): void {
  onIpc("replay:ready", () => {
    if (!fixture) return;
    log.info("Replay", "Starting fixture", { name: fixture.name, events: fixture.events.length });
    runner ??= new FixtureRunner(fixture.events, (message) => send("replay:vca-message", message));
    runner.run();
  });
  onIpc("replay:pause", (_sender, paused) => {
    if (typeof paused === "boolean") runner?.setPaused(paused);
  });
  onIpc("replay:stop", () => runner?.stop());
}

export function registerRecordingIpc(): void {
  onIpc("vca-recording:start", (_sender, id) => {
    try {
      writer?.start(id);
    } catch (err) {
      log.warn("Recording", "Could not start VCA recording", { err });
    }
  });
  onIpc("vca-recording:frame", (_sender, id, frame) => writer?.recordFrame(id, frame));
  onIpc("vca-recording:connected", (_sender, id) => writer?.markConnected(id));
  onIpc("vca-recording:stop", (_sender, id) => writer?.stop(id));
}

/** At the end of the run: what was recorded so far is kept. */
export function stopReplayAndRecording(): void {
  runner?.stop();
  writer?.stopAll();
}
