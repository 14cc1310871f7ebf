import type { AudioLatencySample } from "../../common/observability";
import { log } from "../observability/log";
import type { OriginalAudioFrame, TranslatedAudioFrame } from "../protocol/streams";
import { balanceToGains, DEFAULT_TRANSLATION_BALANCE, type MixGains } from "../stores/mixGains";
import type { SessionCore } from "./core";

const LOCAL_PLAYBACK_HOLD_MS = 1500;
const PLAYBACK_NOTIFY_INTERVAL_MS = 500;

/** Plays the speech of one meeting. */
export interface SpeechManager {
  feedOriginalAudio(frame: OriginalAudioFrame): Promise<void>;
  feedTranslatedAudio(frame: TranslatedAudioFrame): Promise<void>;
  setStreamDetectedLanguage(streamId: string, language: string): void;
  setSpokenLanguage(language: string): void;
  setMixGains(gains: MixGains): void;
  destroyAll(): void;
}

export interface SpeechOptions {
  /** The language that the user hears. */
  spokenLanguage: string;
  onPlaybackStatusChange(playing: boolean): void;
  onLatencySample(sample: AudioLatencySample): void;
}

/** The page's audio. */
export interface Speech {
  createManager(options: SpeechOptions): SpeechManager;
  closeSharedContext(): void;
}

/** Translated speech on this computer: who plays it, how loud, and whether it sounds now. */
export class LocalPlayback {
  /** Speech that comes while there is none is dropped. */
  manager: SpeechManager | null = null;
  #balance = DEFAULT_TRANSLATION_BALANCE;
  #hold: ReturnType<typeof setTimeout> | undefined;
  #keepAlive: ReturnType<typeof setInterval> | undefined;

  constructor(private readonly session: SessionCore) {}

  setTranslationBalance(balance: number): void {
    if (balance === this.#balance) return;
    this.#balance = balance;
    this.manager?.setMixGains(balanceToGains(balance));
  }

  ensureAudioManager(language: string): void {
    const { speech, bridge } = this.session;
    if (this.manager) this.manager.setSpokenLanguage(language);
    else if (speech) {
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
