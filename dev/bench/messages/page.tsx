import { createRoot } from "react-dom/client";
import type { DesktopApi } from "../../../src/common/bridges";
import type { MeetingHistoryEntry, MeetingTranscript, TranscriptMessage } from "../../../src/common/history";
import { DesignSystemProvider } from "../../../src/renderer/design-system";
import { initI18n } from "../../../src/renderer/i18n/setup";
import { initLiveTranscript } from "../../../src/renderer/meeting/liveTranscript";
import { eventBus } from "../../../src/renderer/page/eventBus";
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
  say(turn: number): void {
    eventBus.emit("vca.message", speechBegins(`${turn}`, { participantName: speakerOf(turn) }));
    eventBus.emit("vca.message", speech(`${turn}`, { concludedChunks: [chunk(1, textOf(turn))] }));
  },

  /** The newest turn goes on. */
  goOn(turn: number, words: string): void {
    eventBus.emit("vca.message", speech(`${turn}`, { tentativeChunks: [chunk(1, words)] }));
  },

  /** A new meeting with one turn, below what was said before it was interrupted. */
  restore(storedTurns: number): void {
    eventBus.emit("session.reset");
    eventBus.emit("session.priorTranscript", storedMessages(storedTurns));
    bench.say(0);
  },

  /** Settles when the page holds so many turns and has nothing left to do. */
  async holds(turns: number): Promise<void> {
    while (bubbles.length < turns) await painted();
    for (let rest = 0; rest < 20; rest++) await new Promise((resolve) => requestIdleCallback(resolve));
  },

  /** The most bubbles in which a change of the newest turn changed anything. */
  async rowsDrawn(turn: number): Promise<number> {
    let most = 0;
    for (let change = 0; change < 20; change++) {
      const changed = new Set<Element | null | undefined>();
      const observer = new MutationObserver((records) => {
        for (const { target } of records) changed.add((target as Element).closest?.("article") ?? target.parentElement);
      });
      const list = document.querySelector('[role="log"]')!;
      observer.observe(list, { subtree: true, childList: true, characterData: true, attributes: true });
      bench.goOn(turn, `And so ${change} words came`);
      await painted();
      await painted();
      observer.disconnect();
      most = Math.max(most, changed.size);
    }
    return most;
  },

  /** After how many frames of the display a received text was on screen, each time. */
  async framesUntilShown(turn: number): Promise<number[]> {
    const all: number[] = [];
    for (let change = 0; change < 40; change++) {
      const words = `${change} words were received`;
      let frames = 0;
      bench.goOn(turn, words);
      do {
        await new Promise(requestAnimationFrame);
        frames++;
      } while (!isNewest(words));
      all.push(frames);
    }
    return all;
  },

  /** Milliseconds from the click on a past meeting until its newest turn is on screen. */
  async openPastMeeting(turns: number): Promise<number> {
    const transcript = { messages: storedMessages(turns) } as MeetingTranscript;
    window.desktopAPI = { getMeetingTranscript: async () => transcript } as Partial<DesktopApi> as DesktopApi;
    eventBus.emit("session.reset");
    closeMeeting();
    await painted();
    const began = performance.now();
    openMeeting(meeting);
    while (!isNewest(TEXT)) await painted();
    return performance.now() - began;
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
