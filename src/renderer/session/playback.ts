import { DEFAULT_TRANSLATION_BALANCE } from "../../common/settings";
import { AudioStreamManager } from "../audio/AudioStreamManager";
import { balanceToGains } from "../audio/mixGains";
import { closeSharedContext } from "../audio/sharedContext";
import { log } from "../observability/log";
import type { Session } from "./core";

const LOCAL_PLAYBACK_HOLD_MS = 1500;
const PLAYBACK_NOTIFY_INTERVAL_MS = 500;

type ManagerOptions = ConstructorParameters<typeof AudioStreamManager>[0];

/** The page's audio, as far as a meeting needs it. */
export interface Speech {
  createManager(
    options: Required<ManagerOptions>,
  ): Pick<
    AudioStreamManager,
    | "feedOriginalAudio"
    | "feedTranslatedAudio"
    | "setStreamDetectedLanguage"
    | "setSpokenLanguage"
    | "setMixGains"
    | "destroyAll"
  >;
  closeSharedContext(): void;
}

export const pageSpeech: Speech = {
  createManager: (options) => new AudioStreamManager(options),
  closeSharedContext,
};

/** Translated speech on this computer: who plays it, how loud, and whether it sounds now. */
export class LocalPlayback {
  /** Speech that comes while there is none is dropped. */
  manager: ReturnType<Speech["createManager"]> | null = null;
  #balance = DEFAULT_TRANSLATION_BALANCE;
  #hold: ReturnType<typeof setTimeout> | undefined;
  #keepAlive: ReturnType<typeof setInterval> | undefined;

  constructor(private readonly session: Session<"bridge" | "client" | "speech" | "state">) {}

  setTranslationBalance(balance: number): void {
    if (balance === this.#balance) return;
    this.#balance = balance;
    this.manager?.setMixGains(balanceToGains(balance));
  }

  ensureAudioManager(language: string): void {
    const { speech, bridge } = this.session;
    if (this.manager) this.manager.setSpokenLanguage(language);
    else {
      this.manager = speech.createManager({
        spokenLanguage: language,
        onPlaybackStatusChange: (playing) => this.setLocalAudioPlayback(playing, true),
        onLatencySample: (sample) => bridge.reportAudioLatency(sample),
      });
      this.manager.setMixGains(balanceToGains(this.#balance));
    }
    log.info("Audio", "Playback armed", { language, cid: this.session.state.current.conferenceId });
  }

  teardownAudio(): void {
    const { manager } = this;
    this.manager = null;
    manager?.destroyAll();
    this.setLocalAudioPlayback(false);
  }

  /** `holdOnStop` leaves the sign of playing speech on through the short silence between two sentences. */
  setLocalAudioPlayback(playing: boolean, holdOnStop = false): void {
    const { state } = this.session;
    const publish = () => {
      if (state.current.localAudioPlaybackActive !== playing) state.update({ localAudioPlaybackActive: playing });
    };
    clearTimeout(this.#hold);
    if (!playing && holdOnStop) this.#hold = setTimeout(publish, LOCAL_PLAYBACK_HOLD_MS);
    else publish();
    this.#keepBackendInformed(playing);
  }

  /** The backend takes speech as ended when it hears nothing for a second. */
  #keepBackendInformed(playing: boolean): void {
    if (playing === (this.#keepAlive !== undefined)) return;
    clearInterval(this.#keepAlive);
    this.#keepAlive = undefined;
    if (!playing) return;
    const notify = () => this.session.client?.notifyAudioPlayback();
    notify();
    this.#keepAlive = setInterval(notify, PLAYBACK_NOTIFY_INTERVAL_MS);
  }
}
