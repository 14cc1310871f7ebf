import { eventBus } from "../page/eventBus";
import { breadcrumb, captureEvent } from "./pageReports";

const WINDOW_MS = 30_000;
const THRESHOLD = 3;

interface SocketClose {
  code?: number;
  reason?: string;
  wasClean?: boolean;
  intentional?: boolean;
}

const isCleanClose = ({ code, intentional }: SocketClose) => intentional === true || code === 1000 || code === 1001;

/** When the connection was lost without anybody's wish, in the last half minute. */
let recentAbnormal: number[] = [];

function countAbnormalClose(close: SocketClose): void {
  if (isCleanClose(close)) return;
  const now = Date.now();
  recentAbnormal = [...recentAbnormal, now].filter((time) => now - time < WINDOW_MS);
  if (recentAbnormal.length < THRESHOLD) return;
  captureEvent("v2e.ws_unstable", { count: recentAbnormal.length, windowMs: WINDOW_MS });
  recentAbnormal = [];
}

type Fields = Record<string, unknown>;

/** The steps of a meeting that a report tells, and what is worth a report by itself. */
const listeners: Record<string, (data: Fields) => void> = {
  "v2e.ws.open": ({ isReconnect }) =>
    breadcrumb("diduv.vca-ws", "ws open", { via: isReconnect === true ? "reconnect" : "initial" }),
  "v2e.ws.close": (close: SocketClose) => {
    const { code, reason, wasClean } = close;
    breadcrumb("diduv.vca-ws", "ws close", { code, reason, wasClean }, isCleanClose(close) ? "info" : "warning");
    countAbnormalClose(close);
  },
  "v2e.ws.error": () => breadcrumb("diduv.vca-ws", "ws error", undefined, "warning"),
  "v2e.ws.reconnect": ({ attempt }) => breadcrumb("diduv.vca-ws", "ws reconnect", { attempt }, "warning"),
  "v2e.bot.connected": () => breadcrumb("diduv.session", "bot connected"),
  "v2e.conference.state": ({ state }) => breadcrumb("diduv.subscribe", "conference state", { state }),
  "v2e.join.failed": ({ kind }) => captureEvent("v2e.join_failed", kind === undefined ? undefined : { kind }),
  "v2e.bot.join_failed": () => captureEvent("v2e.bot_join_failed"),
};

let stop: (() => void) | null = null;

/** Follows the meeting for the error reports, until it is stopped. A second start changes nothing. */
export function startDetectors(): void {
  if (stop) return;
  recentAbnormal = [];
  const registered = Object.entries(listeners).map(([event, listen]) => {
    const listener = (data?: unknown) => listen((data ?? {}) as Fields);
    eventBus.on(event, listener);
    return () => eventBus.off(event, listener);
  });
  stop = () => {
    for (const undo of registered) undo();
  };
}

export function stopDetectors(): void {
  stop?.();
  stop = null;
}
