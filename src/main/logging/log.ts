import { MainLog } from "./mainLog";

export type { LogEntry } from "./entry";
export type { LogSink } from "./mainLog";

/** The one log of this process. Everything but its start and end goes through the functions below. */
export const mainLog = new MainLog();

export const log = mainLog.log;
export const logSync = mainLog.logSync.bind(mainLog);
export const writeEntry = mainLog.write.bind(mainLog);
export const writeEntrySync = mainLog.writeSync.bind(mainLog);
export const flushLog = mainLog.flush.bind(mainLog);
export const setLogSink = mainLog.setSink.bind(mainLog);
export const setCurrentMid = mainLog.setMid.bind(mainLog);
export const getLastMid = () => mainLog.lastMid;
export const getSessionId = () => mainLog.sid;
export const getCurrentLogFile = () => mainLog.currentFile;
export const getLogsDir = () => mainLog.dir;
