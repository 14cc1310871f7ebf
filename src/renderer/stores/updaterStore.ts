/*
 * Tracks the state of the application's updates and the choice of the beta channel. Requests go
 * out through the desktop bridge, and their outcome comes back through setUpdateStatus, which
 * stores it and decides on toasts. A flag outside the store links the two: checkForUpdates raises
 * it, and the first status other than "checking" lowers it.
 */
import i18next from "i18next";
import type { UpdateStatus } from "../../common/initialState";
import { toast } from "../design-system";
import { desktop } from "../desktop";
import { readLocalStorage, writeLocalStorage } from "../page/localStorage";
import { pageStore } from "./pageStore";

const BETA_CHANNEL_KEY = "beta-update-channel";
const UP_TO_DATE_TOAST_ID = "update-not-available";
const READ_ONLY_VOLUME_TOAST_ID = "read-only-volume-update-error";

interface UpdaterStoreState {
  status: UpdateStatus;
  betaChannel: boolean;
}

const [store, patch] = pageStore<UpdaterStoreState>({
  status: { kind: "idle" },
  betaChannel: readLocalStorage(BETA_CHANNEL_KEY) === "true",
});

export const useUpdaterStore = store;

/** The user waits for an answer: only then is it worth a toast that there is no update. */
let checkRequestedByUser = false;

export function setUpdateStatus(status: UpdateStatus): void {
  patch({ status });
  // "checking" is no answer yet, so the flag outlasts it. A requested check that runs checking,
  // then idle, gives one toast; an idle that follows later gives none. Any other outcome also uses
  // up the request, without this toast.
  if (checkRequestedByUser && status.kind !== "checking") {
    checkRequestedByUser = false;
    if (status.kind === "idle") {
      toast.success(i18next.t("updater.upToDateTitle"), {
        id: UP_TO_DATE_TOAST_ID,
        description: i18next.t("updater.upToDateMessage"),
      });
    }
  }
  // Doesn't depend on the flag: this error shows even if nobody asked for a check, and the
  // infinite duration keeps it from timing out.
  if (status.kind === "error" && status.readOnlyVolume) {
    toast.error(i18next.t("updater.readOnlyVolumeTitle"), {
      id: READ_ONLY_VOLUME_TOAST_ID,
      description: i18next.t("updater.readOnlyVolumeMessage"),
      duration: Number.POSITIVE_INFINITY,
    });
  }
}

export function checkForUpdates(): void {
  // Raised before the request is sent, so that even an immediate status counts as its answer.
  checkRequestedByUser = true;
  desktop()?.updaterCheck();
}

export const downloadUpdate = () => desktop()?.updaterDownload();
export const installUpdate = () => desktop()?.updaterInstall();

/**
 * Stored as text, and read back at the next load by comparison with "true".
 */
export function setBetaUpdateChannel(enabled: boolean): void {
  writeLocalStorage(BETA_CHANNEL_KEY, String(enabled));
  patch({ betaChannel: enabled });
  desktop()?.updaterSetBetaChannel(enabled);
}

/** The page keeps the choice; the main process follows it from the start on. */
export const syncBetaUpdateChannel = () => desktop()?.updaterSetBetaChannel(store.getState().betaChannel);
