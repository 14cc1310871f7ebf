import { clockUntil, sayOriginal, sayTranslated } from "../speech/realTime";
import type { Participant } from "./participant";
import type { Action, VoiceRequest } from "./requests";
import { type Frame, newId, type Speaker, type Speech } from "./streams";

export interface ConferenceSettings {
  title: string;
  /** Whether listeners may go without proving who they are. */
  disableCodeFlow: boolean;
  minimumRequiredClientVersion: number;
  /** How long the bot needs to get into the meeting; `Infinity` leaves it in front of the door. */
  botDelayMs: number;
  /** How a listener is recognised once the bot is there. "none" leaves it to the test. */
  verification: "coupled" | "skipped" | "accessCode" | "pairing" | "none";
  /** Whether who returns after a lost connection hears again how they stand. No client may rely on it. */
  repeatsVerification: boolean;
  speechFormat: "pcm" | "opusRaw";
  /** Somebody else who manages the translation; everyone then joins as a guest. */
  hostName?: string;
}

export interface ConferenceState {
  state:
    | "stateUnspecified"
    | "stateWaitSubAndJoinUrl"
    | "stateWaitHostAction"
    | "stateWaitBot"
    | "stateBotWaitingForUserAction"
    | "stateProcessingAudio"
    | "stateProcessingAudioNoHost";
  transition?: string;
  /** "inWaitingRoom" while the bot is held in the lobby. */
  phase?: string;
  botLeaveReason?: string;
}

interface BackendError {
  status?: number;
  reason?: number;
  message?: string;
}

/** Who hears of what happens in a conference. */
export interface ConferenceObserver {
  /** A line in the meeting's chat, where people read what the bot posts. */
  chat(line: string): void;
  violation(text: string): void;
  /** The translation manager has changed what holds for everyone. */
  customized(conference: Conference): void;
}

const CLEARED = "[default]";

/** One meeting as the voice backend sees it. Its methods are also how tests and the demo conversation steer it. */
export class Conference {
  readonly participants: Participant[] = [];
  readonly settings: ConferenceSettings = {
    title: "Weekly sync",
    disableCodeFlow: true,
    minimumRequiredClientVersion: 0,
    botDelayMs: 1000,
    verification: "coupled",
    repeatsVerification: true,
    speechFormat: "pcm",
  };
  /** What the translation manager has set for everyone. */
  options: Record<string, string> = {};
  #state: ConferenceState = { state: "stateUnspecified" };
  #host: Participant | undefined;
  readonly #speakers = new Map<string, Speaker>();
  readonly #refusals = new Map<Action, string>();
  #bot: NodeJS.Timeout | undefined;
  #playback: NodeJS.Timeout | undefined;

  constructor(private readonly observer: ConferenceObserver) {}

  get state(): Readonly<ConferenceState> {
    return this.#state;
  }

  /** Who hears what is said at the moment: nobody, unless the bot is there. */
  get listeners(): Participant[] {
    return this.#botIsThere ? this.participants.filter(({ connected }) => connected) : [];
  }

  configure(settings: Partial<ConferenceSettings>): void {
    Object.assign(this.settings, settings);
    for (const { streams } of this.participants) streams.speechFormat = this.settings.speechFormat;
    this.#broadcastMetadata();
  }

  /** Lets a participant in. The answer to the connect request must be out before. */
  join(participant: Participant): void {
    const returns = this.participants.includes(participant);
    if (!returns) this.participants.push(participant);
    participant.streams.speechFormat = this.settings.speechFormat;
    if (participant.signedIn && !this.settings.hostName && !this.#host?.connected) this.#host = participant;
    if (this.#state.state === "stateUnspecified") this.#open(participant);
    else participant.send(this.#metadata(participant));
    if (returns && participant.verification) {
      if (this.settings.repeatsVerification) participant.send(participant.verification);
    } else if (this.#botIsThere) this.#recognise(participant);
  }

  /** A host starts the translation; for others the bot comes by itself. */
  #open(participant: Participant): void {
    const isHost = participant === this.#host;
    this.setState({ state: "stateWaitHostAction", transition: isHost ? "hostJoined" : "firstParticipantJoined" });
    if (!isHost) this.#sendForBot();
  }

  handle(participant: Participant, { action, payload }: Exclude<VoiceRequest, { action: "connectRequest" }>): void {
    const isGuestsStop = action === "stopProcessingAudioRequest" && participant !== this.#host;
    const refusal = this.#refusals.get(action) ?? (isGuestsStop ? "not the translation manager" : undefined);
    if (refusal !== undefined) {
      this.#refusals.delete(action);
      participant.send({ [answerTo(action)]: { failure: { errorMessage: { message: refusal } } } });
      return;
    }
    switch (action) {
      case "chooseSubtitlesRequest":
        participant.streams.subscribe(payload);
        break;
      case "startProcessingAudioRequest":
        participant.send({ [answerTo(action)]: { success: {} } });
        this.#sendForBot();
        break;
      case "stopProcessingAudioRequest":
        participant.send({ [answerTo(action)]: { success: {} } });
        this.#pause();
        break;
      case "becomeHostRequest":
        participant.send({ [answerTo(action)]: { success: {} } });
        this.#host = participant;
        this.settings.hostName = undefined;
        this.setState({ ...this.#state, transition: "hostTakeover" });
        break;
      case "participantUpdateConfigurationRequest":
        this.#customize(participant, payload.configurationOverrides.options);
        break;
      case "requestAccessCodePromptRequest":
        this.promptCode(participant);
        break;
      case "supplyBotToAppParticipantTokenRequest":
        participant.supplyCode(payload.token);
        break;
      case "notifyAudioPlaybackRequest":
        this.#notePlayback(payload.duration.seconds * 1000);
        break;
      case "chooseDiduvTypeRequest":
        participant.diduvType = "diduvType" in payload ? payload.diduvType : undefined;
        break;
      case "definePresumedLanguageRequest":
        break;
    }
  }

  // What a test or the demo makes happen

  setState(state: ConferenceState): void {
    this.#state = state;
    if (this.#botIsThere) for (const { streams } of this.participants) streams.resume();
    this.#broadcastMetadata();
  }

  /** Somebody else takes the role of translation manager, and with it whatever is in force. */
  takeRole(hostName: string): void {
    this.#host = undefined;
    this.settings.hostName = hostName;
    this.setState({ ...this.#state, transition: "hostTakeover" });
  }

  /** Sets options for everyone, each by itself: those that aren't named stay. */
  setOptions(options: Record<string, string>): void {
    const next = { ...this.options, ...options };
    this.options = Object.fromEntries(Object.entries(next).filter(([, value]) => value !== CLEARED));
    this.#broadcastMetadata();
  }

  /** The bot posts an access code in the meeting, which the participant is to type into the application. */
  promptCode(participant = this.#latest()): string {
    const code = participant.promptCode();
    this.observer.chat(`Your access code for Orvel Diduv is ${code}`);
    return code;
  }

  /** Shows the participant a token that they are to post in the meeting's chat. */
  showPairingToken(participant = this.#latest()): string {
    return participant.showPairingToken();
  }

  /** The participant's token stands in the meeting's chat, and the bot has read it. */
  postPairing(participant = this.#latest()): void {
    participant.verify({ hideAppToBotParticipantTokenViewResponse: { coupled: true } });
  }

  /** The backend knows who the participant is (`coupled`) or does without knowing. */
  recognise(coupled: boolean, participant = this.#latest()): void {
    participant.verify({ hideBotToAppParticipantTokenViewResponse: { coupled } });
  }

  /** The speaker of this name; `details` change who speaks or which language. */
  speaker(name: string, details: Partial<Pick<Speaker, "id" | "language">> = {}): Speaker {
    let speaker = this.#speakers.get(name);
    if (!speaker) {
      speaker = { id: newId("p"), name, language: "en", streamId: newId("tr"), sentence: 1, spokenMs: 0 };
      this.#speakers.set(name, speaker);
    }
    return Object.assign(speaker, details);
  }

  /** A whole sentence with its translations by language. */
  say(name: string, text: string, translations: Record<string, string> = {}): void {
    const speaker = this.speaker(name);
    speaker.spokenMs += 400 + text.length * 60;
    this.#write(speaker, true, text, translations);
    speaker.sentence += 1;
  }

  /** The beginning of a sentence, which later words may still change. */
  begin(name: string, text: string, translations: Record<string, string> = {}): void {
    const speaker = this.speaker(name);
    speaker.spokenMs += 1;
    this.#write(speaker, false, text, translations);
  }

  /** The speaker's voice and its translations, for so long and in real time. */
  async speak(name: string, ms: number): Promise<void> {
    const speaker = this.speaker(name);
    const text = "mana ".repeat(Math.ceil(ms / SYLLABLES_MS));
    const clock = clockUntil();
    const listeners = this.participants.map(({ streams }) => streams);
    const translations = listeners.flatMap((streams) =>
      (streams.subscription?.translatedSpeeches ?? []).map((language) =>
        sayTranslated(streams, speaker, language, text, VOICE, clock),
      ),
    );
    await Promise.all([sayOriginal(() => listeners, speaker, text, VOICE, clock), ...translations]);
  }

  originalSpeech(name: string, speech: Speech): void {
    for (const { streams } of this.participants) streams.originalSpeech(this.speaker(name), speech);
  }

  translatedSpeech(name: string, language: string, speech: Speech): void {
    for (const { streams } of this.participants) streams.translatedSpeech(this.speaker(name), language, speech);
  }

  /** An error frame to everyone. */
  error({ status, reason, message }: BackendError): void {
    this.send({ ErrorMessage: { StatusCode: status, ReasonCode: reason, Message: message } });
  }

  /** The next request of this kind is answered with a failure. */
  refuseNext(action: Action, message: string): void {
    this.#refusals.set(action, message);
  }

  send(frame: Frame | string | Buffer): void {
    for (const participant of this.participants) participant.send(frame);
  }

  drop(): void {
    for (const participant of this.participants) participant.drop();
  }

  close(): void {
    clearTimeout(this.#bot);
    clearTimeout(this.#playback);
  }

  // The backend's own rules

  #write(speaker: Speaker, concluded: boolean, text: string, translations: Record<string, string>): void {
    for (const { streams } of this.participants) {
      streams.transcription(speaker, { text, concluded });
      for (const language of streams.subscription?.translations ?? []) {
        const translation = inLanguage(translations, language);
        if (translation) streams.translation(speaker, language, { text: translation, concluded });
      }
    }
  }

  get #botIsThere(): boolean {
    return this.#state.state.startsWith("stateProcessingAudio");
  }

  #customize(participant: Participant, options: Record<string, string>): void {
    if (participant !== this.#host) {
      this.observer.violation("a guest sets options that hold for everyone");
      return;
    }
    const before = JSON.stringify(this.options);
    this.setOptions(options);
    if (JSON.stringify(this.options) !== before) this.observer.customized(this);
  }

  #sendForBot(): void {
    if (this.#botIsThere) {
      this.#broadcastMetadata();
      return;
    }
    this.setState({ state: "stateWaitBot", transition: "hostStartedProcessingAudio" });
    clearTimeout(this.#bot);
    if (this.settings.botDelayMs === Number.POSITIVE_INFINITY) return;
    this.#bot = setTimeout(() => {
      this.setState({ state: "stateProcessingAudio", transition: "botJoined" });
      for (const participant of this.participants) if (!participant.verification) this.#recognise(participant);
    }, this.settings.botDelayMs);
  }

  #pause(): void {
    clearTimeout(this.#bot);
    for (const { streams } of this.participants) streams.pause();
    this.setState({ state: "stateWaitHostAction", transition: "hostStoppedProcessingAudio" });
  }

  #recognise(participant: Participant): void {
    const { verification } = this.settings;
    if (verification === "accessCode") this.promptCode(participant);
    else if (verification === "pairing") this.showPairingToken(participant);
    else if (verification !== "none") this.recognise(verification === "coupled", participant);
  }

  /** Everyone hears whether translated speech plays anywhere in the meeting. */
  #notePlayback(durationMs: number): void {
    if (!this.#playback) this.send({ conferenceWideAudioPlaybackResponse: { isPlaying: true } });
    clearTimeout(this.#playback);
    this.#playback = setTimeout(() => {
      this.#playback = undefined;
      this.send({ conferenceWideAudioPlaybackResponse: { isPlaying: false } });
    }, durationMs);
  }

  #latest(): Participant {
    const participant = this.participants.at(-1);
    if (!participant) throw new Error("nobody has joined this conference");
    return participant;
  }

  #broadcastMetadata(): void {
    for (const participant of this.participants) participant.send(this.#metadata(participant));
  }

  #metadata(participant: Participant): Frame {
    const { title, disableCodeFlow, minimumRequiredClientVersion, hostName } = this.settings;
    const { state, transition, phase, botLeaveReason } = this.#state;
    return {
      metaDataUpdateResponse: {
        success: {
          conferenceTitle: title,
          isHost: participant === this.#host,
          disableCodeFlow,
          minimumRequiredClientVersion,
          sessionConfiguration: { options: this.options },
          conferenceState: {
            [state]: { phase },
            transition,
            hostName,
            botLeaveInfo: botLeaveReason && { description: botLeaveReason },
          },
        },
      },
    };
  }
}

const VOICE = { pitch: 150, size: 1.08 };
/** How long "mana" takes. */
const SYLLABLES_MS = 320;

const answerTo = (action: Action) => action.replace(/Request$/, "Response");

/** `en` serves a listener who asked for `en-US`. */
const inLanguage = (texts: Record<string, string>, language: string) =>
  texts[language] ?? texts[language.split("-")[0]!];
