import { vi } from "vitest";
import { eventBus } from "../../page/eventBus";
import type { VcaState } from "../conference";
import type { VcaConnectParams } from "../requests";
import { VcaWebSocketManager } from "../VcaWebSocketManager";
import { MemoryTransport } from "./MemoryTransport";

export const CONNECT_PARAMS: VcaConnectParams = {
  vcaWsUrl: "wss://voice.example/diduv/con/app/ws",
  platform: "zoom",
  conferenceId: "81234567890",
  participantId: "P1",
  meetingUrl: "https://zoom.us/j/81234567890",
  orvelAccessToken: "account-token",
  isAnonymous: false,
  participantToken: null,
};

/** A client in a meeting whose far end is the test. Undo its globals with `vi.unstubAllGlobals()`. */
export function joinMeeting(params: Partial<VcaConnectParams> = {}) {
  /** What the session heard, in order: the callback's name and its arguments. */
  const heard: unknown[][] = [];
  const states: VcaState[] = [];
  const logged: { level: string; msg: string; fields: Record<string, unknown> | null }[] = [];
  vi.stubGlobal("window", {
    desktopAPI: {
      logEntry: (level: string, _source: string, msg: string, fields: Record<string, unknown> | null) => {
        logged.push({ level, msg, fields });
      },
    },
  });

  const hear =
    (name: string) =>
    (...args: unknown[]) => {
      heard.push([name, ...args]);
    };
  const transport = new MemoryTransport();
  const client = new VcaWebSocketManager(
    {
      onStateChange: (state) => states.push(state),
      onError: hear("error"),
      onCellRedirect: hear("cellRedirect"),
      onNotice: hear("notice"),
      onStopRefused: hear("stopRefused"),
      onTokenRejected: hear("tokenRejected"),
      onConferenceTitle: hear("title"),
      onDetectedLanguage: hear("detectedLanguage"),
      onConferencePlaybackChange: hear("playback"),
      onTranslatedAudio: hear("translatedAudio"),
      onOriginalAudio: hear("originalAudio"),
    },
    transport,
  );
  client.connect({ ...CONNECT_PARAMS, ...params });
  return { client, transport, heard, states, logged };
}

/** A metadata message with this conference state. */
export function metadata(conferenceState?: object, more?: object) {
  return { metaDataUpdateResponse: { success: { ...(conferenceState && { conferenceState }), ...more } } };
}

/** Collects what the bus says about these events until `stop`. */
export function listen(...events: string[]) {
  const emitted: unknown[][] = [];
  const listeners = events.map((event) => {
    const listener = (payload?: unknown) => emitted.push([event, payload]);
    eventBus.on(event, listener);
    return () => eventBus.off(event, listener);
  });
  return { emitted, stop: () => listeners.forEach((off) => void off()) };
}
