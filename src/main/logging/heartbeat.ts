import type { Environment } from "../../common/environments";
import type { Logger } from "../../common/logging";
import type { RuntimeHealthSample } from "../../common/observability";
import { log, mainLog } from "./log";

const HEARTBEAT_INTERVAL_MS = 30_000;
const LAG_SAMPLE_MS = 1000;
const RENDERER_SAMPLE_STALE_MS = 25_000;

/** What the application is doing now. */
export interface HeartbeatSnapshot {
  connected: boolean;
  phase?: string;
  language: string;
  environment: Environment;
  botStatus?: string;
  conferenceStateStatus?: string;
  isTranslationPaused?: boolean;
  diduvEnabled: boolean;
  teamsLoggedIn: boolean;
}

interface HeartbeatOptions {
  log: Logger;
  mid: () => string | undefined;
}

/** Logs every half minute of a meeting how well the process, the page and the meeting do. */
export class Heartbeat {
  #provider: (() => HeartbeatSnapshot) | undefined;
  #sample: { health: RuntimeHealthSample; arrived: number } | undefined;
  #timers: NodeJS.Timeout[] = [];
  #nextLagTick = 0;
  #worstLagMs = 0;

  constructor(private readonly options: HeartbeatOptions) {}

  start(): void {
    this.#nextLagTick = Date.now() + LAG_SAMPLE_MS;
    this.#timers = [
      setInterval(() => this.#tickHeartbeat(), HEARTBEAT_INTERVAL_MS),
      setInterval(() => this.#sampleMainLag(), LAG_SAMPLE_MS),
    ];
  }

  stop(): void {
    for (const timer of this.#timers.splice(0)) clearInterval(timer);
  }

  setProvider(provider: () => HeartbeatSnapshot): void {
    this.#provider = provider;
  }

  snapshot(): HeartbeatSnapshot | null {
    return this.#provider?.() ?? null;
  }

  recordHealth(health: RuntimeHealthSample): void {
    this.#sample = { health, arrived: Date.now() };
  }

  /** The page's last health sample and its age. */
  health(): { ageMs: number; health: RuntimeHealthSample } | null {
    return this.#sample ? { ageMs: Date.now() - this.#sample.arrived, health: this.#sample.health } : null;
  }

  #sampleMainLag(): void {
    const now = Date.now();
    this.#worstLagMs = Math.max(this.#worstLagMs, Math.round(now - this.#nextLagTick));
    this.#nextLagTick = now + LAG_SAMPLE_MS;
  }

  #tickHeartbeat(): void {
    const snapshot = this.snapshot();
    if (snapshot?.connected) {
      this.options.log.info("Heartbeat", "tick", {
        mainLagMs: this.#worstLagMs,
        ...this.#pageFields(),
        phase: snapshot.phase,
        language: snapshot.language,
        env: snapshot.environment,
        botStatus: snapshot.botStatus,
        confState: snapshot.conferenceStateStatus,
        paused: snapshot.isTranslationPaused,
        diduv: snapshot.diduvEnabled,
        teams: snapshot.teamsLoggedIn,
        mid: this.options.mid(),
      });
    }
    this.#worstLagMs = 0;
  }

  /** A silent page says so in place of its numbers. */
  #pageFields() {
    const latest = this.health();
    if (!latest) return { uiSilentMs: -1 };
    const { ageMs, health } = latest;
    if (ageMs < 0 || ageMs >= RENDERER_SAMPLE_STALE_MS) return { uiSilentMs: ageMs };
    return { uiLagMs: health.lagMs, fps: health.fps, queueMs: health.queueMs, sharedCtxState: health.audioCtx };
  }
}

export const heartbeat = new Heartbeat({ log, mid: () => mainLog.mid });

export const setHeartbeatSnapshotProvider = heartbeat.setProvider.bind(heartbeat);
export const getHeartbeatSnapshot = heartbeat.snapshot.bind(heartbeat);
export const recordRuntimeHealth = heartbeat.recordHealth.bind(heartbeat);
export const getRuntimeHealthSample = heartbeat.health.bind(heartbeat);
