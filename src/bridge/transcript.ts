import { contextBridge } from "electron";
import { transcriptMembers } from "../common/bridges";
import { forwardLogs } from "./forwardLogs";
import { buildMembers } from "./members";

contextBridge.exposeInMainWorld("transcriptAPI", buildMembers(transcriptMembers));
forwardLogs({
  console: "transcript",
  error: "transcript/onerror",
  rejection: "transcript/unhandledrejection",
});
