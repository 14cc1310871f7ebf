import { EventEmitter } from "node:events";
import type { BrowserWindowConstructorOptions, TitleBarOverlay } from "electron";
import type { NativeImage } from "./nativeImage";

/** What no browser window can do. It is kept so that the rules behind it can be tested. */
export class RecordedWindow extends EventEmitter {
  readonly recorded: {
    alwaysOnTop: boolean;
    level: string;
    ignoresMouse: boolean;
    onAllWorkspaces: boolean;
    icon?: NativeImage | string;
    titleBarOverlay?: boolean | TitleBarOverlay;
  };

  constructor({ alwaysOnTop = false, icon, titleBarOverlay }: BrowserWindowConstructorOptions) {
    super();
    this.recorded = {
      alwaysOnTop,
      level: alwaysOnTop ? "floating" : "normal",
      ignoresMouse: false,
      onAllWorkspaces: false,
      icon: icon as NativeImage | string,
      titleBarOverlay,
    };
  }

  setIcon(icon: NativeImage | string): void {
    this.recorded.icon = icon;
  }
  isAlwaysOnTop = (): boolean => this.recorded.alwaysOnTop;
  setAlwaysOnTop(alwaysOnTop: boolean, level = "floating"): void {
    Object.assign(this.recorded, { alwaysOnTop, level: alwaysOnTop ? level : "normal" });
  }
  setIgnoreMouseEvents(ignoresMouse: boolean): void {
    this.recorded.ignoresMouse = ignoresMouse;
  }
  setVisibleOnAllWorkspaces(onAllWorkspaces: boolean): void {
    this.recorded.onAllWorkspaces = onAllWorkspaces;
  }
  setTitleBarOverlay(overlay: TitleBarOverlay): void {
    this.recorded.titleBarOverlay = overlay;
  }
  setMenuBarVisibility(): void {}
  setAutoHideMenuBar(): void {}
  removeMenu(): void {}
}
