import { contextBridge } from "electron";
import { playbackPillMembers } from "../common/bridges";
import { buildMembers } from "./members";

contextBridge.exposeInMainWorld("playbackPillAPI", buildMembers(playbackPillMembers));
