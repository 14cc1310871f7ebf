import { contextBridge } from "electron";

contextBridge.exposeInMainWorld("desktopAPI", {});
