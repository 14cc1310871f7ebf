import type { ComponentProps } from "react";
import { expect } from "vitest";
import { page } from "vitest/browser";
import { INITIAL_ORVEL_STATE } from "../../../common/accounts";
import type { DesktopApi } from "../../../common/bridges";
import type { CustomizationLists } from "../../../common/customizations";
import {
  beginCustomizationsSession,
  commitGlossarySelection,
  setCustomizationsHost,
  setToggledOffGlossaryIds,
  settleResolution,
} from "../../customizations/store";
import { fakeGateway, settleGates } from "../../customizations/testing/service";
import type { ColorScheme } from "../../design-system";
import { INITIAL_VCA_STATE, type VcaState } from "../../protocol/conference";
import type { SessionState } from "../../session/sessionState";
import { showMeeting } from "../../session/testing/showMeeting";
import { setAccounts } from "../../stores/authStore";
import { INITIAL_PREFERENCES, patchPreferences } from "../../stores/preferencesStore";
import { setSupportedLanguages } from "../../stores/supportedLanguagesStore";
import { closeMeeting } from "../../stores/uiStore";
import { fakeMainProcess } from "../../testing/mainProcess";
import { renderPage } from "../../testing/renderPage";
import { MeetingSidePanel } from "../MeetingSidePanel";

const LANGUAGES = [
  "ar",
  "bg",
  "cs",
  "da",
  "de",
  "el",
  "en-US",
  "es",
  "et",
  "fi",
  "fr-FR",
  "hu",
  "it",
  "ja",
  "ko",
  "nl",
];
const offered = [...LANGUAGES, "pl", "pt-BR", "ro", "sv", "tr", "uk"].map((language) => ({ language }));

export const LISTS: CustomizationLists = {
  glossaries: ["Astronomy", "Museum", "Names of our houses"].map((name) => ({ id: name, name })),
  spokenTerms: [{ id: "Stars", name: "Stars" }],
};

interface Setting {
  session?: Partial<SessionState>;
  vcaState?: Partial<VcaState>;
  answers?: Partial<DesktopApi>;
  scheme?: ColorScheme;
  /** Several glossaries and style profiles are there. */
  gateOn?: boolean;
}

/** The panel beside a running meeting, as high as in the smallest window. Its user manages the translation. */
export async function openPanel(setting: Setting = {}, props: ComponentProps<typeof MeetingSidePanel> = {}) {
  const { session, vcaState, answers, scheme, gateOn = true } = setting;
  const state = { ...INITIAL_VCA_STATE, botStatus: "connected" as const, isHost: true, ...vcaState };
  const mainProcess = fakeMainProcess({ getCustomizations: async () => LISTS, ...answers });
  settleGates(gateOn);
  const gateway = fakeGateway();
  closeMeeting();
  patchPreferences(INITIAL_PREFERENCES);
  setAccounts({ orvel: { ...INITIAL_ORVEL_STATE, signedIn: true, accountId: "1001" } });
  setSupportedLanguages({
    transcription: offered.map((entry) => ({ ...entry, supportsLanguageDetection: true })),
    translation: offered,
    translatedSpeech: offered.filter(({ language }) => language !== "ro"),
  });
  const meeting = showMeeting({ phase: "connected", platform: "zoom", language: "uk", vcaState: state, ...session });
  commitGlossarySelection([]);
  beginCustomizationsSession();
  setToggledOffGlossaryIds([]);
  setCustomizationsHost(state.isHost);
  settleResolution();
  const screen = await renderPage(
    <div className="bg-surface" style={{ display: "grid", justifyContent: "end", height: 630 }}>
      <MeetingSidePanel {...props} />
    </div>,
    scheme,
  );
  return { screen, meeting, gateway, ...mainProcess };
}

/** Drags the panel's edge. */
export async function resizePanel(width: number): Promise<void> {
  const container = document.querySelector(".meeting-side-panel")!.parentElement!;
  const edge = container.getBoundingClientRect().right;
  const handle = page.getByRole("slider", { name: "Resize panel" }).element();
  handle.dispatchEvent(new MouseEvent("mousedown", { bubbles: true }));
  await expect.poll(() => container.style.cursor).toBe("col-resize");
  container.dispatchEvent(new MouseEvent("mousemove", { clientX: edge - width, buttons: 1 }));
  window.dispatchEvent(new MouseEvent("mouseup"));
  await expect.poll(() => document.querySelector(".SidePanel")!.clientWidth).toBe(width);
}
