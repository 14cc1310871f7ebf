import { asRecord, type JsonRecord } from "../../common/json";
import { log } from "../observability/log";
import type { VcaTransport, VcaTransportHandlers } from "./transport";

/** The recorded messages, which the main process sends at their recorded times. */
export interface ReplayBridge {
  /** Answers the undo of the subscription. */
  onFrame(listener: (message: JsonRecord) => void): () => void;
  start(): void;
  setPaused(paused: boolean): void;
  stop(): void;
}

/** Requests without an answer of their own. */
const SILENT_REQUESTS = new Set([
  "chooseSubtitlesRequest",
  "definePresumedLanguageRequest",
  "requestAccessCodePromptRequest",
  "chooseDiduvTypeRequest",
  "participantUpdateConfigurationRequest",
  "notifyAudioPlaybackRequest",
]);

/** Plays a recorded meeting: it answers the client as the backend would, and delivers the recorded subtitles. */
export class ReplayVcaTransport implements VcaTransport {
  private handlers: VcaTransportHandlers | null = null;
  private unsubscribe: (() => void) | null = null;
  private open = false;
  private started = false;
  private readonly unknownActions = new Set<string>();

  constructor(
    private readonly bridge: ReplayBridge,
    private readonly title: string,
  ) {}

  connect(_url: string, handlers: VcaTransportHandlers): void {
    this.disconnect();
    this.handlers = handlers;
    this.unsubscribe = this.bridge.onFrame((message) => this.receive(message));
    this.open = true;
    queueMicrotask(() => {
      if (this.open && this.handlers === handlers) handlers.onOpen();
    });
  }

  disconnect(): void {
    const closed = this.open ? this.handlers : null;
    this.open = false;
    this.started = false;
    this.handlers = null;
    this.unsubscribe?.();
    this.unsubscribe = null;
    this.bridge.stop();
    closed?.onClose({ code: 1000, reason: "Replay stopped", wasClean: true });
  }

  isOpen(): boolean {
    return this.open;
  }

  send(text: string): void {
    if (!this.open) return;
    let request: unknown;
    try {
      request = JSON.parse(text);
    } catch {
      this.handlers?.onError();
      return;
    }
    for (const action of Object.keys(asRecord(request) ?? {})) this.handleRequest(action);
  }

  private handleRequest(action: string): void {
    switch (action) {
      case "connectRequest":
        this.receive({ connectResponse: { success: { participantToken: "stub-attendee-credential" } } });
        this.receive({ hideBotToAppParticipantTokenViewResponse: { coupled: true } });
        this.receive(this.processingAudioState("hostStartedProcessingAudio"));
        if (this.open && !this.started) {
          this.started = true;
          this.bridge.start();
        }
        break;
      case "stopProcessingAudioRequest":
        this.bridge.setPaused(true);
        this.receive({ stopProcessingAudioResponse: { success: {} } });
        this.receive(this.metadata({ stateWaitHostAction: {}, transition: "hostStoppedProcessingAudio" }));
        break;
      case "startProcessingAudioRequest":
        this.bridge.setPaused(false);
        this.receive({ startProcessingAudioResponse: { success: {} } });
        this.receive(this.processingAudioState("hostStartedProcessingAudio"));
        break;
      case "becomeHostRequest":
        this.receive({ becomeHostResponse: { success: {} } });
        this.receive(this.processingAudioState("hostTakeover"));
        break;
      case "supplyBotToAppParticipantTokenRequest":
        this.receive({ supplyBotToAppParticipantTokenResponse: { success: {} } });
        break;
      default:
        this.ignore(action);
    }
  }

  private ignore(action: string): void {
    if (SILENT_REQUESTS.has(action) || this.unknownActions.has(action)) return;
    this.unknownActions.add(action);
    log.debug("Replay", "Ignoring unsupported VCA request", { action });
  }

  private processingAudioState(transition: string): JsonRecord {
    return this.metadata({ stateProcessingAudio: {}, transition, hostName: "Replay" });
  }

  private metadata(conferenceState: JsonRecord): JsonRecord {
    return {
      metaDataUpdateResponse: {
        success: {
          isHost: true,
          disableCodeFlow: true,
          thirdPartyFeaturesAllowed: true,
          conferenceTitle: this.title,
          conferenceState,
        },
      },
    };
  }

  private receive(message: JsonRecord): void {
    if (this.open) this.handlers?.onMessage(JSON.stringify(message));
  }
}
