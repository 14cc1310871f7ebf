import type { BrowserWindow, WebContents } from "electron";
import type { Events } from "../../common/ipcContract";
import { asRecord } from "../../common/json";
import type { DiduvStatus } from "../../common/meeting";
import type { TranscriptPrefs } from "../../common/settings";
import { sendTo } from "../ipc";
import { log } from "../logging/log";
import { appState } from "../state/appState";
import { overlay, WINDOW_NAME } from "./overlay";

/** What the subtitles' page is told. */

type Frame = Record<string, unknown>;

/** The page that has said it listens. A new window's page has yet to. */
let readyPage: WebContents | null = null;
/** Each stream's first frame: without it a page can't place the text that follows. */
const streamCreateMessages = new Map<string, Frame>();

function send<C extends keyof Events>(channel: C, ...args: Parameters<Events[C]>): void {
  const page = overlay.window?.webContents;
  if (page) sendTo(page, channel, ...args);
}

// The application's state remembers these values; a page that starts is told them all.
export const setTranscriptLanguage = (language: string) => send("transcript:setLanguage", language);
export const setTranscriptShowOriginal = (show: boolean) => send("transcript:setShowOriginal", show);
export const setTranscriptPaused = (paused: boolean) => send("transcript:setPaused", paused);
export const setTranscriptDiduvStatus = ({ playbackActive, diduvEnabled }: DiduvStatus) =>
  // Its only use there is the badge, which would promise a translation that doesn't come.
  send("transcript:diduvStatus", { playbackActive, diduvEnabled: diduvEnabled && !appState().isConnectionGone });

export const resetTranscript = () => send("transcript:reset");
export const sendTranscriptPrefs = (prefs: TranscriptPrefs) => send("transcript:prefsChanged", prefs);

export function sendFirstValues(): void {
  const { currentLanguage, showOriginalTranscription, currentDiduvStatus, vcaState } = appState();
  setTranscriptLanguage(currentLanguage);
  setTranscriptShowOriginal(showOriginalTranscription);
  setTranscriptDiduvStatus(currentDiduvStatus);
  setTranscriptPaused(vcaState?.isTranslationPaused === true);
}

/** The page listens from now on. */
export function startFeed(page: WebContents): void {
  readyPage = page;
  log.info("Windows", "overlay renderer ready", {
    window: WINDOW_NAME,
    pendingStreamCreates: streamCreateMessages.size,
  });
  sendFirstValues();
  flushStreamCreatesToTranscript();
}

function flushStreamCreatesToTranscript(): void {
  for (const frame of streamCreateMessages.values()) sendFrame(frame);
}

/** Hands a frame of the voice backend on. Text that comes before there is a page to read it is not kept. */
export function sendVcaMessageToTranscript(frame: Frame): void {
  rememberStreamCreate(frame);
  sendFrame(frame);
}

function rememberStreamCreate(frame: Frame): void {
  const key = streamCreateKey(frame);
  if (key && !streamCreateMessages.has(key)) streamCreateMessages.set(key, frame);
}

function sendFrame(frame: Frame): void {
  const page = readyTranscriptWindow()?.webContents;
  if (page) sendTo(page, "vca:message", frame);
}

function readyTranscriptWindow(): BrowserWindow | null {
  const { window } = overlay;
  return window && window.webContents === readyPage && !readyPage.isLoading() ? window : null;
}

/** Names the stream that a frame creates, if it creates one. */
export function streamCreateKey(frame: Frame): string | null {
  const created = asRecord(frame.createdSubtitleStreamResponse);
  const translationId = asRecord(created?.translation)?.translationStreamId;
  if (translationId) return `translation:${translationId}`;
  const streamId = asRecord(created?.transcription)?.streamId;
  return streamId ? `transcription:${streamId}` : null;
}

export function forgetStreams(): void {
  streamCreateMessages.clear();
}
