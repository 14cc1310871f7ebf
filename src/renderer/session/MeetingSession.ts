import { type Environment, normalizeEnvironment } from "../../common/environments";
import type { Formality, MeetingPlatform } from "../../common/meeting";
import { canonicalJoinUrl } from "../../common/meetingLinks/parse";
import { log } from "../observability/log";
import type { VcaState } from "../protocol/conference";
import { eventBus } from "../protocol/eventBus";
import { VcaWebSocketManager } from "../protocol/VcaWebSocketManager";
import type { SessionBridge } from "./bridge";
import { INITIAL_SESSION_STATE, PublishedState, type SessionListener, type SessionState } from "./sessionState";

const CONFERENCE_PREFIX: Record<MeetingPlatform, string> = { teams: "1", zoom: "2", meet: "3" };

/** The page's one session: it holds at most one meeting, from the join to the goodbye. */
export class MeetingSession {
  private readonly state = new PublishedState(() => {
    const { conferenceAudioPlaybackActive, diduvEnabled, diduvPlaybackAvailable } = this.state.current;
    this.bridge.notifyDiduvStatus(conferenceAudioPlaybackActive, diduvEnabled && diduvPlaybackAvailable);
  });
  private environment: Environment;
  private client: VcaWebSocketManager | null = null;
  private generation = 0;

  constructor(
    private readonly bridge: SessionBridge,
    environment: string,
  ) {
    this.environment = normalizeEnvironment(environment);
  }

  getState(): SessionState {
    return { ...this.state.current };
  }

  isActive(): boolean {
    return this.state.current.phase !== "idle";
  }

  on(listener: SessionListener): () => void {
    return this.state.on(listener);
  }

  connect(
    platform: MeetingPlatform,
    meetingNumber: string,
    meetingUrl: string,
    title: string | null = null,
    cell: string | null = null,
  ): void {
    void this.open(platform, meetingNumber, canonicalJoinUrl(meetingUrl), title, cell);
  }

  connectAutoTeams(
    platform: MeetingPlatform,
    meetingNumber: string,
    meetingUrl: string,
    _userId: string,
    title: string | null = null,
    cell: string | null = null,
  ): void {
    this.connect(platform, meetingNumber, meetingUrl, title, cell);
  }

  private async open(
    platform: MeetingPlatform,
    number: string,
    meetingUrl: string,
    title: string | null,
    cell: string | null,
  ) {
    if (this.isActive()) void this.disconnect();
    const generation = ++this.generation;
    log.info("Session", "Connecting", { platform, env: this.environment });
    const conferenceId = `${CONFERENCE_PREFIX[platform]}:${number}`;
    this.state.update({ phase: "connecting", platform, conferenceId, meetingUrl, title }, "connect");
    this.bridge.updateConnected(true);
    this.bridge.updateStatus("Connecting...");
    const [backend, orvelAccessToken] = await Promise.all([
      this.bridge.getSelectedVcaBackend(cell ?? undefined),
      this.bridge.getOrvelAccessToken(),
    ]);
    if (generation !== this.generation) return;
    this.client = new VcaWebSocketManager({
      onStateChange: (frame) => generation === this.generation && this.handleFrame(frame),
      onError: (error) => this.state.update({ error }),
    });
    this.client.connect({
      vcaWsUrl: backend.VCA_WS_URL,
      platform,
      conferenceId: number,
      participantId: "companion-app-placeholder",
      isAnonymous: !orvelAccessToken,
      meetingUrl,
      orvelAccessToken,
      participantToken: null,
    });
  }

  private handleFrame(vcaState: VcaState): void {
    const live = vcaState.botStatus === "connected" || vcaState.botStatus === "paused";
    const phase = live ? "connected" : this.state.current.phase;
    this.state.update({ vcaState, phase }, `vca:${vcaState.botStatus}`);
  }

  async disconnect(): Promise<void> {
    this.generation++;
    this.client?.disconnect();
    this.client = null;
    const { diduvEnabled, diduvStyle } = this.state.current;
    this.state.update({ ...INITIAL_SESSION_STATE, diduvEnabled, diduvStyle }, "teardown:user");
    this.bridge.updateConnected(false);
    this.bridge.updateStatus("Disconnected");
    eventBus.emit("session.reset");
    await this.bridge.unmuteApp();
  }

  dismissError(): void {
    this.state.update({ error: null });
  }

  dismissIncompatibleMeeting(): void {
    this.state.update({ incompatibleMeeting: false });
  }

  submitVerificationCode(code: string): void {
    this.client?.sendVerificationCode(code);
  }

  requestCodeChallenge(): void {
    this.client?.requestAccessCodePrompt();
  }

  cancelCodeChallenge(): void {
    this.bridge.closeCodePopup();
  }

  setPendingSavedLanguage(language: string | null): void {
    if (language && this.isActive()) this.state.update({ language });
  }

  changeSpokenLanguage(spokenLanguage: string): void {
    this.state.update({ spokenLanguage });
    this.client?.definePresumedLanguage(spokenLanguage);
  }

  setFormality(formality: Formality | null): void {
    this.state.update({ formality });
  }
}
