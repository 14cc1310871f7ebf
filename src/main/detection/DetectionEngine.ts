import type { MeetingPlatform } from "../../common/meeting";
import { PLATFORM_DISPLAY_NAMES } from "../../common/meetingLinks/hosts";
import { log } from "../logging/log";
import { isMicAppSilenced } from "../prefs/silencedMicApps";
import { findBrowserMeeting } from "./browserMeeting";
import type { MeetingAppEntry } from "./meetingApps";
import { getActiveMicBundleIds, startMicActivityMonitor, stopMicActivityMonitor } from "./micMonitor";
import { type PromptBlock, PromptMemory, promptBlock } from "./promptRules";

/** A browser takes the microphone before its page is the meeting's, so the search is repeated for a while. */
const RETRY_INTERVAL_MS = 5000;
const RETRY_BUDGET_MS = 60_000;

/** A meeting held by whoever has the microphone. */
export interface DetectedMicMeeting {
  bundleId: string;
  appDisplayName: string;
  platform: MeetingPlatform;
  meetingUrl: string | null;
}

export interface DetectionCallbacks {
  /** The application translates a meeting already. */
  isAppConnected(): boolean;
  isMeetingPromptPending(): boolean;
  isPromptAllowed(): boolean;
  /** Offers the meeting; answers whether the user gets to see that. */
  onMeetingDetected(meeting: DetectedMicMeeting): boolean;
  /** The application whose meeting was offered last has let the microphone go. */
  onMeetingEnded(): void;
}

/** One taking of the microphone. It ends when the microphone is let go or taken anew. */
interface Detection {
  readonly app: MeetingAppEntry;
  /** No further attempt begins from then on. */
  deadline: number;
  attempt: number;
  retry?: NodeJS.Timeout;
}

/** Turns the news of who holds the microphone into one offer at a time. Nothing of it outlives its stop. */
export class DetectionEngine {
  readonly #detections = new Map<string, Detection>();
  readonly #memory = new PromptMemory();

  constructor(private readonly callbacks: DetectionCallbacks) {}

  start(): void {
    startMicActivityMonitor({
      onMeetingAppActive: (app) => this.#handleActive(app),
      onMeetingAppInactive: (bundleId) => this.#handleReleased(bundleId),
    });
  }

  stop(): void {
    stopMicActivityMonitor();
    for (const bundleId of this.#detections.keys()) this.#drop(bundleId);
  }

  #handleActive(app: MeetingAppEntry): void {
    this.#drop(app.bundleId);
    const detection = { app, deadline: performance.now() + RETRY_BUDGET_MS, attempt: 1 };
    this.#detections.set(app.bundleId, detection);
    this.#attempt(detection);
  }

  #handleReleased(bundleId: string): void {
    this.#drop(bundleId);
    if (this.#memory.release(bundleId)) this.callbacks.onMeetingEnded();
  }

  #drop(bundleId: string): void {
    clearTimeout(this.#detections.get(bundleId)?.retry);
    this.#detections.delete(bundleId);
  }

  #attempt(detection: Detection): void {
    const { app } = detection;
    const now = performance.now();
    const block = this.#promptBlock(app.bundleId, now);
    if (block) this.#suppress(detection, block, now);
    else if (app.kind === "browser") void this.#confirmBrowserMeeting(detection);
    else this.#offer(app.bundleId, { platform: app.platform, meetingUrl: null, key: null }, now);
  }

  #promptBlock(bundleId: string, now: number): PromptBlock | null {
    return promptBlock({
      isAllowed: this.callbacks.isPromptAllowed(),
      isConnected: this.callbacks.isAppConnected(),
      isPending: this.callbacks.isMeetingPromptPending(),
      isSilenced: isMicAppSilenced(bundleId),
      cooldownMs: this.#memory.cooldownMs(bundleId, now),
    });
  }

  #suppress(detection: Detection, { reason, retryAfterMs }: PromptBlock, now: number): void {
    const { bundleId } = detection.app;
    const retry = retryAfterMs !== undefined && { retryInS: Math.round(retryAfterMs / 1000) };
    log.info("MeetingDetection", "prompt suppressed", { reason, bundleId, ...retry });
    if (retryAfterMs === undefined) return;
    detection.deadline = now + retryAfterMs + RETRY_BUDGET_MS;
    this.#scheduleRetry(detection, retryAfterMs);
  }

  async #confirmBrowserMeeting(detection: Detection): Promise<void> {
    const { bundleId } = detection.app;
    const meeting = await findBrowserMeeting(bundleId, this.#memory.endedMeetingKey);
    if (this.#detections.get(bundleId) !== detection) return;
    if (!meeting) {
      log.debug("MeetingDetection", "no meeting page found", { bundleId, attempt: detection.attempt });
      this.#scheduleRetry(detection, RETRY_INTERVAL_MS);
      return;
    }
    const now = performance.now();
    // Another meeting may have been offered or joined while this one was looked for.
    if (getActiveMicBundleIds().has(bundleId) && !this.#promptBlock(bundleId, now)) this.#offer(bundleId, meeting, now);
  }

  #scheduleRetry(detection: Detection, delayMs: number): void {
    const { bundleId } = detection.app;
    if (performance.now() + delayMs >= detection.deadline) {
      log.info("MeetingDetection", "retry budget exhausted, giving up", { bundleId, budgetS: RETRY_BUDGET_MS / 1000 });
      return;
    }
    detection.attempt++;
    detection.retry = setTimeout(() => {
      const isHeld = getActiveMicBundleIds().has(bundleId);
      const fields = { bundleId, attempt: detection.attempt };
      log.debug("MeetingDetection", isHeld ? "retrying detection" : "retry stopped, mic released", fields);
      if (isHeld) this.#attempt(detection);
    }, delayMs);
  }

  #offer(
    bundleId: string,
    { platform, meetingUrl, key }: { platform: MeetingPlatform; meetingUrl: string | null; key: string | null },
    now: number,
  ): void {
    const appDisplayName = PLATFORM_DISPLAY_NAMES[platform];
    const fields = { app: appDisplayName, platform, bundleId, hasMeetingUrl: meetingUrl !== null };
    log.info("MeetingDetection", "emitting prompt", fields);
    if (this.callbacks.onMeetingDetected({ bundleId, appDisplayName, platform, meetingUrl })) {
      this.#memory.remember(bundleId, key, now);
    } else log.debug("MeetingDetection", "prompt not shown by main, cooldown not started", { bundleId });
  }
}
