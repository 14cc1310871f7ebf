import { createRoot } from "react-dom/client";
import type { DesktopApi } from "../../../src/common/bridges";
import type { MeetingHistoryEntry, MeetingTranscript } from "../../../src/common/history";
import { DesignSystemProvider } from "../../../src/renderer/design-system";
import { initI18n } from "../../../src/renderer/i18n/setup";
import { initLiveTranscript } from "../../../src/renderer/meeting/liveTranscript";
import { eventBus } from "../../../src/renderer/page/eventBus";
import { attachMeetingSession } from "../../../src/renderer/session/activeMeeting";
import type { MeetingSession } from "../../../src/renderer/session/MeetingSession";
import { INITIAL_SESSION_STATE, type SessionListener } from "../../../src/renderer/session/sessionState";
import { closeMeeting, openMeeting } from "../../../src/renderer/stores/uiStore";
import {
  chunk,
  speech,
  speechBegins,
  translation,
  translationBegins,
} from "../../../src/renderer/transcriptModel/testing/frames";
import { ConnectedView } from "../../../src/renderer/workspace/ConnectedView";
import { takeDrawnTurns } from "./renders";
import { speakerOf, storedMessages, TEXT, textOf } from "./turns";

// The connected view in a page of its own, with the ways in which the benchmark plays the backend and the main process.

const meeting = { cid: "1:2", targetLanguage: "de", platform: "zoom" } as MeetingHistoryEntry;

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
  /** Begins a meeting that is read in this language. */
  begin(language: string): void {
    eventBus.emit("session.reset");
    publish({ ...INITIAL_SESSION_STATE, phase: "connected", language });
  },

  say(turn: number): void {
    const [stream, translated] = [`${turn}`, `${turn}-de`];
    eventBus.emit("vca.message", speechBegins(stream, { participantName: speakerOf(turn) }));
    eventBus.emit("vca.message", translationBegins(stream, translated));
    const text = { concludedChunks: [chunk(1, textOf(turn))] };
    eventBus.emit("vca.message", speech(stream, text));
    eventBus.emit("vca.message", translation(stream, translated, text));
  },

  /** The newest turn goes on. */
  goOn(turn: number, words: string): void {
    const text = { tentativeChunks: [chunk(1, words)] };
    eventBus.emit("vca.message", speech(`${turn}`, text));
    eventBus.emit("vca.message", translation(`${turn}`, `${turn}-de`, text));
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

  /** The most turns that were drawn for a change of the newest one. */
  async turnsDrawn(turn: number): Promise<number> {
    let most = 0;
    for (let change = 0; change < 20; change++) {
      takeDrawnTurns();
      bench.goOn(turn, `And so ${change} words came`);
      await painted();
      await painted();
      most = Math.max(most, takeDrawnTurns());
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

  /** Milliseconds until the newest turn of a past meeting is on screen, once the main process has sent this text. */
  async openPastMeeting(id: string, text: string): Promise<number> {
    const getMeetingTranscript = async (): Promise<MeetingTranscript> => JSON.parse(text);
    window.desktopAPI = { getMeetingTranscript } as Partial<DesktopApi> as DesktopApi;
    eventBus.emit("session.reset");
    closeMeeting();
    await painted();
    const began = performance.now();
    openMeeting({ ...meeting, id });
    while (!isNewest(TEXT)) await painted();
    return performance.now() - began;
  },
};

export type Bench = typeof bench;
Object.assign(window, { bench });

let publish!: SessionListener;
const meetingSession = {
  on: (listener: SessionListener) => {
    publish = listener;
    return () => {};
  },
};
attachMeetingSession(meetingSession as Partial<MeetingSession> as MeetingSession);
bench.begin("ORIGINAL");

await initI18n("en");
initLiveTranscript();
createRoot(document.getElementById("root")!).render(
  <DesignSystemProvider inlineSprite>
    <div style={{ width: 890, height: 680 }}>
      <ConnectedView />
    </div>
  </DesignSystemProvider>,
);
