import { contextBridge } from "electron";
import { notificationPillMembers } from "../common/bridges";
import { buildMembers } from "./members";

contextBridge.exposeInMainWorld("notificationPillAPI", buildMembers(notificationPillMembers));
