import { expect, test } from "vitest";
import { page, userEvent } from "vitest/browser";
import { INITIAL_VCA_STATE } from "../protocol/conference";
import { showMeeting } from "../session/testing/showMeeting";
import { cutInAnyLanguage } from "../testing/everyLanguage";
import { openPanel, resizePanel } from "./testing/openPanel";

const press = (name: string | RegExp) => page.getByRole("button", { name }).first().click();
const vcaState = { ...INITIAL_VCA_STATE, botStatus: "connected" } as const;

test("no language has a text that is cut in the narrowest panel", async () => {
  await openPanel();
  await resizePanel(280);
  const cut = await cutInAnyLanguage([
    ["all that a manager can do", () => {}, "Stop translation for all"],
    ["languages to translate into", () => press(/^Translate others into/), "Ukrainian"],
    ["glossaries", () => userEvent.keyboard("{Escape}").then(() => press(/^Glossaries/)), "Manage in Orvel"],
    ["spoken terms", () => press("Back").then(() => press(/^Spoken terms/)), "Manage in Orvel"],
    ["style profiles", () => press("Back").then(() => press(/^Style profiles/)), "Manage in Orvel"],
    [
      "what a guest can do",
      () => press("Back").then(() => showMeeting({ phase: "connected", vcaState })),
      "Claim role",
    ],
  ]);
  expect(cut).toEqual([]);
}, 300_000);
