import i18next from "i18next";
import { eventBus } from "../page/eventBus";
import type { VcaState } from "../protocol/conference";

const MANAGER_TRANSITIONS = ["hostTakeover", "hostJoined", "botJoined"];

const say = (text: string) => eventBus.emit("session.notice", text);

/** Tells in the transcript who manages the translation, and when it stops and goes on. */
export class TranslationNotices {
  /** A pause was noted whose end is still to be told. */
  #isPauseOutstanding = false;
  /** Who joins a paused meeting is not told that it was paused. */
  #sawUnpaused = false;

  emitTranslationNotices(frame: VcaState, previous: VcaState | null): void {
    const { conferenceStateTransition: transition, hostName, isTranslationPaused } = frame;
    if (MANAGER_TRANSITIONS.includes(transition) && hostName && hostName !== previous?.hostName)
      say(i18next.t("notices.translationManagerChanged", { name: hostName }));
    if (frame.conferenceStateStatus !== "stateUnspecified" && !isTranslationPaused) this.#sawUnpaused = true;

    const isBotRemoved = transition === "noAudioTimeout";
    if ((isBotRemoved || transition === "hostStoppedProcessingAudio") && !this.#isPauseOutstanding) {
      this.#isPauseOutstanding = true;
      if (this.#sawUnpaused) say(i18next.t(isBotRemoved ? "notices.botRemoved" : "notices.translationPaused"));
    } else if (this.#isPauseOutstanding && frame.botStatus === "connected" && !isTranslationPaused) {
      this.#isPauseOutstanding = false;
      say(i18next.t("notices.translationResumed"));
    }
  }
}
