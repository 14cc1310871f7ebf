import { app, type WebContents } from "electron";
import { consoleText, type LogFields, type LogLevel, serializeError } from "../../common/logging";
import { runPreFatalExitHooks } from "./fatalExit";
import { log, mainLog, writeEntry } from "./log";

/** What pages print without end and nobody looks for: the shell's security advice and the component library's notes. */
const CONSOLE_NOISE = ["Electron Security Warning", "[@orvel/ui]"];

/** What the page engine prints about a request that has failed. Whoever sent it knows, and says what it means. */
const FAILED_REQUEST = /^(?:Failed to load resource: |Access to \S+ at |WebSocket connection to )/;

/** Sends this process's console calls, also those of libraries, to the log. */
export function patchConsole(): void {
  const forward =
    (level: LogLevel) =>
    (...args: unknown[]) =>
      log[level]("console", consoleText(args));
  Object.assign(console, {
    log: forward("info"),
    info: forward("info"),
    warn: forward("warn"),
    error: forward("error"),
    debug: forward("debug"),
  });
}

/** Logs what every page prints on its console. */
export function attachGlobalWebContentsCapture(): void {
  app.on("web-contents-created", (_event, contents) => {
    contents.on("console-message", ({ level, message, lineNumber, sourceId }) => {
      writeEntry({
        level: levelOf(message, level === "warning" ? "warn" : level),
        source: "Chromium",
        msg: message,
        extra: lineNumber ? { line: lineNumber, source: sourceId } : undefined,
      });
    });
  });
}

function levelOf(message: string, printed: LogLevel): LogLevel {
  if (CONSOLE_NOISE.some((marker) => message.includes(marker))) return "debug";
  return FAILED_REQUEST.test(message) ? "info" : printed;
}

export function installCrashHooks(): void {
  process.on("uncaughtException", (error) => {
    mainLog.writeSync({ level: "error", source: "Process", msg: "uncaughtException", err: serializeError(error) });
    void runPreFatalExitHooks().then(() => {
      mainLog.end();
      app.exit(1);
    });
  });
  process.on("unhandledRejection", (reason) => {
    writeEntry({ level: "error", source: "Process", msg: "unhandledRejection", err: serializeError(reason) });
  });
  app.on("render-process-gone", (_event, contents, { reason, exitCode }) => {
    reportGone("render-process-gone", { crashReason: reason, exitCode, url: addressOf(contents) });
  });
  app.on("child-process-gone", (_event, { type, reason, exitCode, name }) => {
    reportGone("child-process-gone", { childType: type, crashReason: reason, exitCode, name });
  });
}

/** The line is on disk before anything else happens: this process may be the next to go. */
function reportGone(msg: string, extra: LogFields): void {
  const entry = { level: "error", source: "Process", msg, extra } as const;
  mainLog.writeSync(entry);
  mainLog.emitToSink(entry);
}

function addressOf(contents: WebContents): string {
  try {
    return contents.getURL();
  } catch {
    return "";
  }
}
