import type { Environment } from "../../common/environments";
import type { VcaState } from "../protocol/conference";
import { type VcaTransport, WebSocketVcaTransport } from "../protocol/transport";
import type { VcaWebSocketManager } from "../protocol/VcaWebSocketManager";
import { Attempt, AttemptTimer } from "./attempt";
import { AudioTransactions } from "./audioTransactions";
import { BackendFrames } from "./backendFrames";
import type { SessionBridge } from "./bridge";
import { CodeGate } from "./codeGate";
import { Connection } from "./connection";
import { ControlRequests } from "./controlRequests";
import { Customizations } from "./customizations";
import { JoinStall } from "./joinStall";
import { Joins } from "./joins";
import { JoinWatch } from "./joinWatch";
import { Languages } from "./languages";
import { MeetingRecord } from "./meetingRecord";
import { TranslationNotices } from "./notices";
import { LocalPlayback, pageSpeech, type Speech } from "./playback";
import { Survey } from "./postCallSurvey";
import { Retention } from "./retention";
import { PublishedState } from "./sessionState";
import type { SessionStats } from "./stats";
import { Teardown } from "./teardown";
import { Verification } from "./verification";

export interface SessionDependencies {
  /** The clock of statistics and history, in milliseconds since the epoch. */
  now: () => number;
  createTransport: () => VcaTransport;
  speech: Speech;
}

/** What the session's parts share. They depend on one another in circles, so each is given this whole. */
export class SessionCore {
  readonly now: () => number;
  readonly createTransport: () => VcaTransport;
  readonly speech: Speech;
  readonly state = new PublishedState(() => this.audio.notifyDiduvStatusChange());

  /** Before the first attempt and after a meeting, this stands for none. */
  attempt = new Attempt(0);
  /** The running attempt's road to the backend. */
  client: VcaWebSocketManager | null = null;
  /** The last frame received. Unlike the published one it outlives an attempt, while the join lasts. */
  lastFrame: VcaState | null = null;
  /** Null once the meeting is counted and recorded. */
  stats: SessionStats | null = null;
  recordingEnabled = false;
  /** This build is too old to join meetings. */
  blocked = false;

  readonly joins = new Joins(this);
  readonly connection = new Connection(this);
  readonly teardown = new Teardown(this);
  readonly frames = new BackendFrames(this);
  readonly notices = new TranslationNotices();
  readonly joinWatch = new JoinWatch(this);
  readonly joinStall = new JoinStall(this);
  readonly verification = new Verification(this);
  readonly codeGate = new CodeGate(this);
  readonly languages = new Languages(this);
  readonly customizations = new Customizations(this);
  readonly audio = new AudioTransactions(this);
  readonly playback = new LocalPlayback(this);
  readonly retention = new Retention(this);
  readonly record = new MeetingRecord(this);
  readonly survey = new Survey(this);
  readonly controlRequests = new ControlRequests();

  constructor(
    readonly bridge: SessionBridge,
    public environment: Environment,
    {
      now = Date.now,
      createTransport = () => new WebSocketVcaTransport(),
      speech = pageSpeech,
    }: Partial<SessionDependencies>,
  ) {
    this.now = now;
    this.createTransport = createTransport;
    this.speech = speech;
  }

  /** Acts later, unless this attempt is over by then. */
  later(delayMs: number, action: () => void): void {
    new AttemptTimer(this).start(delayMs, action);
  }
}
