import type { AppUpdater } from "electron-updater";
import { definePref } from "../prefs/definePref";

export type UpdateChannel = "latest" | "beta";

const CHANNEL_FILE = "update-channel";

/** Kept through a reset of all settings: whoever tests new versions goes on doing so. */
const pref = definePref<{ beta: boolean }>(
  CHANNEL_FILE,
  (stored) => ({ beta: stored.beta === true }),
  () => ({ beta: false }),
);

/** Reads the file: before the first page starts, nobody else has. */
export const loadBetaChannel = (): boolean => pref.load().beta;
export const getUpdateChannel = (): UpdateChannel => (pref.get().beta ? "beta" : "latest");
export const saveBetaChannel = (beta: boolean) => pref.save({ beta });

export function setClientChannel(client: AppUpdater, channel: UpdateChannel): void {
  client.channel = channel;
  // Choosing a channel also allows older versions: whoever leaves the beta would be sent back.
  client.allowDowngrade = false;
}
