import { readLocalStorage, writeLocalStorage } from "../page/localStorage";
import { pageStore } from "./pageStore";

const STORAGE_KEY = "dev-show-playback-buffer";

const [store, patch] = pageStore<{ show: boolean }>({ show: readLocalStorage(STORAGE_KEY) === "true" });

export const useDevPlaybackBufferStore = store;

export function setShowPlaybackBuffer(show: boolean): void {
  writeLocalStorage(STORAGE_KEY, String(show));
  patch({ show });
}
