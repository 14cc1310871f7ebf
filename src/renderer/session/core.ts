import type { Environment } from "../../common/environments";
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
import { CutOff } from "./cutOff";
import { Join } from "./join";
import { JoinStall } from "./joinStall";
import { Joins } from "./joins";
import { JoinWatch } from "./joinWatch";
import { Languages } from "./languages";
import { MeetingRecord } from "./meetingRecord";
import { LocalPlayback, pageSpeech, type Speech } from "./playback";
import { Survey } from "./postCallSurvey";
import { Retention } from "./retention";
import { PublishedState } from "./sessionState";
import { Teardown } from "./teardown";
import { Verification } from "./verification";

export interface SessionDependencies {
  /** The clock of statistics and history, in milliseconds since the epoch. */
  now: () => number;
  createTransport: () => VcaTransport;
  speech: Speech;
}

/**
 * The session as one of its parts sees it: the members that it names, of which it may replace only `Writes`. Those that
 * start, follow and end a meeting see them all.
 */
export type Session<
  Reads extends keyof SessionCore = keyof SessionCore,
  Writes extends keyof SessionCore = never,
> = Readonly<Pick<SessionCore, Reads>> & Pick<SessionCore, Writes>;

/** What the session's parts share. They depend on one another in circles, so each finds the others here. */
export class SessionCore {
  readonly now: () => number;
  readonly createTransport: () => VcaTransport;
  readonly speech: Speech;
  readonly state = new PublishedState(() => this.audio.notifyDiduvStatusChange());

  // Before the first join and after a meeting, these stand for none.
  join = new Join();
  attempt = new Attempt(0);
  /** The running attempt's road to the backend. */
  client: VcaWebSocketManager | null = null;
  recordingEnabled = false;
  /** What the user wants in every meeting, as the subtitle overlay has it. The state forgets it with each. */
  showOriginalTranscription = false;
  /** This build is too old to join meetings. */
  blocked = false;

  readonly joins: Joins = new Joins(this);
  readonly connection: Connection = new Connection(this);
  readonly teardown: Teardown = new Teardown(this);
  readonly frames: BackendFrames = new BackendFrames(this);
  readonly joinWatch: JoinWatch = new JoinWatch(this);
  readonly joinStall: JoinStall = new JoinStall(this);
  readonly verification: Verification = new Verification(this);
  readonly codeGate: CodeGate = new CodeGate(this);
  readonly languages: Languages = new Languages(this);
  readonly customizations: Customizations = new Customizations(this);
  readonly audio: AudioTransactions = new AudioTransactions(this);
  readonly cutOff: CutOff = new CutOff(this);
  readonly playback: LocalPlayback = new LocalPlayback(this);
  readonly retention: Retention = new Retention(this);
  readonly record: MeetingRecord = new MeetingRecord(this);
  readonly survey: Survey = new Survey(this);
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
