import type { NativeImage } from "electron";
import type { TrayIcons } from "./icons";
import type { TrayIconState } from "./statusLabel";

const CONNECTING_INTERVAL_MS = 80;

/** Shows the meeting's state on the tray: dimmed, pulsing or full. Until the tray exists it only remembers the state. */
export class TrayIcon {
  #state: TrayIconState = "disconnected";
  #animation: NodeJS.Timeout | undefined;
  #target: { icons: TrayIcons; show: (image: NativeImage) => void } | undefined;

  /** Shows the state from now on, and at once, in these icons. */
  attach(icons: TrayIcons, show: (image: NativeImage) => void): void {
    this.#target = { icons, show };
    this.#showState();
  }

  setState(state: TrayIconState): void {
    // A running animation must not jump back to its start.
    if (state === this.#state) return;
    this.#state = state;
    this.#showState();
  }

  stop(): void {
    clearInterval(this.#animation);
  }

  #showState(): void {
    this.stop();
    if (!this.#target) return;
    const { icons, show } = this.#target;
    if (this.#state === "connecting") this.#animate(icons.connectingFrames, show);
    else if (icons[this.#state]) show(icons[this.#state]!);
  }

  #animate(frames: NativeImage[], show: (image: NativeImage) => void): void {
    if (frames.length === 0) return;
    let frame = 0;
    show(frames[0]!);
    this.#animation = setInterval(() => {
      frame = (frame + 1) % frames.length;
      show(frames[frame]!);
    }, CONNECTING_INTERVAL_MS);
  }
}

export const trayIcon = new TrayIcon();
export const setTrayIconState = (state: TrayIconState) => trayIcon.setState(state);
