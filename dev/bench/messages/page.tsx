import { createRoot } from "react-dom/client";
import type { DesktopApi } from "../../../src/common/bridges";
import type { MeetingHistoryEntry, TranscriptMessage } from "../../../src/common/history";
import { DesignSystemProvider } from "../../../src/renderer/design-system";
import { initI18n } from "../../../src/renderer/i18n/setup";
import { initLiveTranscript } from "../../../src/renderer/meeting/liveTranscript";
import { eventBus } from "../../../src/renderer/protocol/eventBus";
import { attachMeetingSession } from "../../../src/renderer/session/activeMeeting";
import type { MeetingSession } from "../../../src/renderer/session/MeetingSession";
import {
  INITIAL_SESSION_STATE,
  type SessionListener,
  type SessionState,
} from "../../../src/renderer/session/sessionState";
import { closeMeeting, openMeeting } from "../../../src/renderer/stores/uiStore";
import { chunk, speech, speechBegins } from "../../../src/renderer/transcriptModel/testing/frames";
import { ConnectedView } from "../../../src/renderer/workspace/ConnectedView";

// The connected view in a page of its own, with the ways in which the benchmark plays the backend and the main process.

const SPEAKERS = ["Ada", "Bo", "Cy", "Di", "Eve", "Flo"];
const TEXT = "We could look at the figures together before we decide. ";

const speakerOf = (turn: number) => SPEAKERS[turn % SPEAKERS.length]!;
const textOf = (turn: number) => TEXT.repeat(1 + (turn % 3));
const meeting = { id: "past", cid: "1:2", targetLanguage: "ORIGINAL", platform: "zoom" } as MeetingHistoryEntry;

function storedMessages(turns: number): TranscriptMessage[] {
  const began = Date.now() - turns * 4000;
  return Array.from({ length: turns }, (_, turn) => ({
    participantName: speakerOf(turn),
    text: textOf(turn),
    timestamp: began + turn * 4000,
  }));
}

/** Settles once what the page holds now has been painted. */
const painted = () =>
  new Promise<void>((resolve) => {
    requestAnimationFrame(() => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => resolve();
      port2.postMessage(null);
    });
  });

const bubbles = document.getElementsByTagName("article");
const isNewest = (text: string) => bubbles.item(bubbles.length - 1)?.textContent?.includes(text) ?? false;

const bench = {
  /** Stands for everything said before the meeting was interrupted. */
  restore(turns: number): void {
    eventBus.emit("session.reset");
    eventBus.emit("session.priorTranscript", storedMessages(turns));
  },

  say(turn: number): void {
    eventBus.emit("vca.message", speechBegins(`${turn}`, { participantName: speakerOf(turn) }));
    eventBus.emit("vca.message", speech(`${turn}`, { concludedChunks: [chunk(1, textOf(turn))] }));
  },

  /** The newest turn goes on. */
  goOn(turn: number, words: string): void {
    eventBus.emit("vca.message", speech(`${turn}`, { tentativeChunks: [chunk(1, words)] }));
  },

  /** Milliseconds from the user's click on a past meeting until its newest turn is on screen. */
  async openPastMeeting(turns: number): Promise<number> {
    const messages = storedMessages(turns);
    window.desktopAPI = { getMeetingTranscript: async () => ({ messages }) } as Partial<DesktopApi> as DesktopApi;
    eventBus.emit("session.reset");
    closeMeeting();
    await painted();
    const began = performance.now();
    openMeeting({ ...meeting, id: `${turns}` });
    while (!isNewest(TEXT)) await painted();
    return performance.now() - began;
  },

  /** How many frames of the display pass until a received text is on screen. */
  async framesUntilShown(turn: number, words: string): Promise<number> {
    bench.goOn(turn, words);
    for (let frames = 1; ; frames++) {
      const isShown = await new Promise((resolve) => requestAnimationFrame(() => resolve(isNewest(words))));
      if (isShown) return frames;
    }
  },
};

export type Bench = typeof bench;
Object.assign(window, { bench });

const session: SessionState = { ...INITIAL_SESSION_STATE, phase: "connected", language: "ORIGINAL" };
const meetingSession = {
  on: (listener: SessionListener) => {
    listener(session);
    return () => {};
  },
};
attachMeetingSession(meetingSession as Partial<MeetingSession> as MeetingSession);

await initI18n("en");
initLiveTranscript();
createRoot(document.getElementById("root")!).render(
  <DesignSystemProvider inlineSprite>
    <div style={{ width: 890, height: 680 }}>
      <ConnectedView />
    </div>
  </DesignSystemProvider>,
);
