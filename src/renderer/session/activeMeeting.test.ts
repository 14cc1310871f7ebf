import { expect, test } from "vitest";
import type { MeetingHistoryEntry } from "../../common/history";
import { useCustomizationsStore } from "../customizations/store";
import { configureStatsig } from "../gates/featureGates";
import { openMeeting, useUiStore } from "../stores/uiStore";
import { connectMeeting, requestCodeChallenge, saveSpokenLanguage } from "./actions";
import { activeMeeting, attachMeetingSession, useSessionStore } from "./activeMeeting";
import { openSession, ZOOM } from "./testing/openSession";

test("the page shows and steers the attached session, and a running meeting takes the view", () => {
  const first = openSession();
  const second = openSession();
  const detachFirst = attachMeetingSession(first.session);
  const detachSecond = attachMeetingSession(second.session);
  detachFirst();
  openMeeting({ cid: "2:1" } as MeetingHistoryEntry);
  connectMeeting(...ZOOM, "hnd");
  saveSpokenLanguage("uk");
  expect(useSessionStore.getState().session).toEqual(second.session.getState());
  expect(second.session.getState()).toMatchObject({ phase: "connecting", spokenLanguage: "uk" });
  expect(useUiStore.getState().openedMeeting).toBeNull();
  expect(second.bridge.getSelectedVcaBackend).toHaveBeenCalledWith("hnd");

  detachSecond();
  requestCodeChallenge();
  expect([activeMeeting(), second.log("warn")]).toEqual([null, ["requestCodeChallenge called with no active meeting"]]);
});

test("the saved settings reach the session; glossaries wait for the feature gates", () => {
  const { session, bridge } = openSession();
  session.applyInitialState({
    diduvEnabled: false,
    diduvStylePreference: { speakerMatch: false, fallbackDiduv: "female", chosenAt: null },
    showOriginalTranscription: true,
    glossaryId: "",
    glossaryIds: ["a", "b", "c", "d", "e", "f"],
    language: "it",
    translationBalance: undefined,
  });
  expect(session.getState()).toMatchObject({
    phase: "idle",
    language: "it",
    diduvEnabled: false,
    diduvStyle: "female",
    showOriginalTranscription: true,
  });
  expect(bridge.notifyLanguageActive).not.toHaveBeenCalled();
  const selected = () => useCustomizationsStore.getState().selectedGlossaryIds;
  expect(selected()).toEqual([]);
  const user = {
    installId: "",
    platform: "",
    env: "dev",
    appVersion: "",
    signedIn: false,
    accountId: null,
    organizationId: null,
  };
  configureStatsig({ sdkKey: "", api: "", gateOverrides: { diduv_enable_style_profiles: true }, user });
  expect(selected()).toEqual(["a", "b", "c", "d", "e"]);
});
