import { createRoot } from "react-dom/client";
import type { PlaybackPillApi } from "../../common/bridges";
import type { PlaybackPillStatus } from "../../common/ipcContract";
import { initI18n, resolveBootstrapLocale, subscribeToLocaleChanges } from "../i18n/setup";
import { PlaybackPill } from "./PlaybackPill";

declare global {
  interface Window {
    playbackPillAPI?: PlaybackPillApi;
  }
}

const api = window.playbackPillAPI;
// The main process tells the status as soon as the page has loaded, while the texts may still be on their way.
let status: PlaybackPillStatus = { playbackActive: false };
let render = () => {};
api?.onDiduvStatus((next) => {
  status = next;
  render();
});

await initI18n(await resolveBootstrapLocale(api?.getUiLocale));
subscribeToLocaleChanges(api?.onLocaleChanged);

const root = createRoot(document.getElementById("root")!);
if (api) {
  render = () => root.render(<PlaybackPill api={api} status={status} />);
  render();
}
