import { expect, test, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { INITIAL_ORVEL_STATE } from "../../common/accounts";
import {
  applyEchoedConfig,
  applySelectedProfile,
  clearCustomizationLists,
  commitGlossarySelection,
  finishStyleProfilesLoad,
  useCustomizationsStore,
} from "../customizations/store";
import { ok, profile, refused } from "../customizations/testing/service";
import { INITIAL_VCA_STATE } from "../protocol/conference";
import { setAccounts } from "../stores/authStore";
import { patchPreferences } from "../stores/preferencesStore";
import { LISTS, openPanel } from "./testing/openPanel";

const selected = () => useCustomizationsStore.getState().selectedGlossaryIds;

test("glossaries are chosen with the keyboard alone, and the way back ends where it began", async () => {
  const { screen } = await openPanel();
  // There is nothing to switch on yet: the switch leads to the list.
  (screen.getByRole("switch", { name: "Glossaries" }).element() as HTMLElement).focus();
  await userEvent.keyboard(" ");
  await expect.element(screen.getByText("Select a glossary below to turn this on.")).toBeVisible();
  await expect.element(screen.getByRole("button", { name: "Back" })).toHaveFocus();
  await userEvent.tab();
  await expect.element(screen.getByRole("checkbox", { name: "Astronomy" })).toHaveFocus();
  await userEvent.keyboard(" ");
  await expect.element(screen.getByText("1/5")).toBeVisible();
  await userEvent.tab({ shift: true });
  await userEvent.tab({ shift: true });
  await userEvent.keyboard("{Enter}");
  await expect.element(screen.getByRole("button", { name: "Glossaries Astronomy" })).toHaveFocus();
  expect(selected()).toEqual(["Astronomy"]);
});

test("a switched-off section still shows what it remembers, and a tick brings that back", async () => {
  const { screen } = await openPanel();
  commitGlossarySelection(["theirs", "Astronomy"]);
  await screen.getByRole("switch", { name: "Glossaries" }).click();
  expect(selected()).toEqual([]);
  await screen.getByRole("button", { name: "Glossaries Private glossary, Astronomy" }).click();
  await expect.element(screen.getByText("2/5")).toBeVisible();
  await expect.element(screen.getByRole("checkbox", { name: "Private glossary" })).toBeChecked();
  await screen.getByRole("checkbox", { name: "Astronomy" }).click();
  expect(selected()).toEqual(["theirs"]);
});

test("a new manager unticks the last one's glossaries to make room, also while the section is off", async () => {
  const { screen } = await openPanel();
  applyEchoedConfig(["1", "2", "3", "4", "5"]);
  await screen.getByRole("button", { name: /^Glossaries/ }).click();
  const theirs = screen.getByRole("checkbox", { name: "Private glossary" }).first();
  await theirs.click();
  await screen.getByRole("checkbox", { name: "Astronomy" }).click();
  expect(selected()).toEqual(["2", "3", "4", "5", "Astronomy"]);
  await screen.getByRole("switch", { name: "Glossaries" }).click();
  await theirs.click();
  expect(selected()).toEqual(["3", "4", "5", "Astronomy"]);
});

test("names that have no room are counted, and all of them show under the pointer", async () => {
  const { screen } = await openPanel();
  commitGlossarySelection(LISTS.glossaries.map(({ id }) => id));
  document.querySelector<HTMLElement>(".meeting-side-panel .SidePanel")!.style.width = "280px";
  // The row stands near the lower edge of the window.
  document.querySelector<HTMLElement>(".meeting-side-panel")!.parentElement!.style.marginTop = "100px";
  await screen.getByText("+1").last().hover();
  const names = document.querySelector<HTMLElement>(".customization-row .__all")!;
  await expect.element(names).toBeInViewport({ ratio: 1 });
  expect([...names.children].map((name) => name.textContent)).toEqual(["Astronomy", "Museum", "Names of our houses"]);
  await screen.getByText("Names of our houses").last().click();
  await expect.element(screen.getByRole("checkbox", { name: "Museum" })).toBeChecked();
});

test("a name that is longer than the panel ends inside it", async () => {
  const name = "قاموس المصطلحات الفلكية ".repeat(5).trim();
  const getCustomizations = async () => ({ ...LISTS, glossaries: [{ id: "long", name }] });
  const { screen } = await openPanel({ answers: { getCustomizations } });
  await screen.getByRole("button", { name: "Glossaries None set" }).click();
  const row = screen.getByRole("checkbox", { name }).element().closest(".check-row")!;
  expect(row.scrollWidth).toBe(row.clientWidth);
});

test("lists that can't be had say so in the user's language, and come with another try", async () => {
  const refusal = new Error("Customization list request failed (500).");
  const getCustomizations = vi.fn(async () => LISTS).mockRejectedValueOnce(refusal);
  const { screen } = await openPanel({ answers: { getCustomizations } });
  await screen.getByRole("button", { name: "Spoken terms None set" }).click();
  await expect.element(screen.getByText("We couldn’t reach the Orvel service")).toBeVisible();
  await screen.getByRole("button", { name: "Retry" }).click();
  await screen.getByRole("button", { name: "Stars" }).click();
  await expect.element(screen.getByRole("button", { name: /^Spoken terms/ })).toHaveFocus();
});

test("while the account's lists can't be had, nobody unticks their own glossaries by mistake", async () => {
  const getCustomizations = vi.fn(async () => LISTS).mockRejectedValueOnce(new Error("offline"));
  clearCustomizationLists();
  const { screen } = await openPanel({ answers: { getCustomizations } });
  commitGlossarySelection(["Astronomy"]);
  await screen.getByRole("button", { name: /^Glossaries/ }).click();
  await expect.element(screen.getByRole("checkbox", { name: "Private glossary" })).toBeDisabled();
  await expect.element(screen.getByRole("switch", { name: "Glossaries" })).toBeEnabled();
  await screen.getByRole("button", { name: "Retry" }).click();
  await screen.getByRole("checkbox", { name: "Astronomy" }).click();
  expect(selected()).toEqual([]);
});

test("a profile that is gone leaves what was set, and one in force closes the other lists", async () => {
  const { screen, gateway } = await openPanel();
  finishStyleProfilesLoad([{ id: "gone", name: "Gone", shared: true }]);
  gateway.getProfile.mockResolvedValue(refused("unavailable", 404));
  commitGlossarySelection(["Museum"]);
  await screen.getByRole("button", { name: "Style profiles None set" }).click();
  await screen.getByRole("button", { name: "Gone" }).click();
  await expect.element(screen.getByText("This style profile is no longer available to you.")).toBeVisible();
  expect(selected()).toEqual(["Museum"]);

  applySelectedProfile({ profile: { ...profile("ours"), name: "Ours" }, usageControl: "enforced" });
  await expect.element(screen.getByText("Enforced by your organization")).toBeVisible();
  await expect.element(screen.getByRole("button", { name: "None set" })).toBeDisabled();
  await screen.getByRole("button", { name: "Back" }).click();
  await expect.element(screen.getByRole("button", { name: "Glossaries P, Q" })).toBeDisabled();
});

test("where a meeting can have one glossary, the panel shows the one in force, whatever was set before", async () => {
  const { screen, reports } = await openPanel({ gateOn: false });
  patchPreferences({ glossaryId: "Museum" });
  applyEchoedConfig([]);
  commitGlossarySelection(["Astronomy"]);
  await expect.element(screen.getByText("Style profiles")).not.toBeInTheDocument();
  await screen.getByRole("button", { name: "Glossaries Astronomy" }).click();
  await screen.getByRole("button", { name: "None set" }).click();
  expect(reports).toEqual([
    ["settingsSetGlossaryId", ""],
    ["settingsSetGlossaryIds", []],
  ]);
});

test("a late answer closes no list that was opened since, and a row that returns leaves the focus where it is", async () => {
  const { screen, gateway, meeting } = await openPanel();
  applySelectedProfile({ profile: profile("ours"), usageControl: null });
  let answer = () => {};
  const cleared = new Promise<void>((resolve) => {
    answer = resolve;
  }).then(() => ok({ languageSystemId: null, usageControl: null }));
  gateway.updateUserCustomization.mockReturnValue(cleared);
  await screen.getByRole("button", { name: /^Style profiles/ }).click();
  await screen.getByRole("button", { name: "None set" }).click();
  await screen.getByRole("button", { name: "Back" }).click();
  await screen.getByRole("button", { name: /^Spoken terms/ }).click();
  answer();
  await expect.poll(() => useCustomizationsStore.getState().isSwitchingProfile).toBe(false);
  await screen.getByRole("button", { name: "Back" }).click();

  const vcaState = { ...INITIAL_VCA_STATE, botStatus: "connected" as const };
  meeting.update({ vcaState });
  await screen.getByRole("button", { name: "Translation manager Claim role" }).click();
  meeting.update({ vcaState: { ...vcaState, isHost: true } });
  await expect.element(screen.getByRole("button", { name: /^Spoken terms/ })).toBeVisible();
  await expect.element(screen.getByRole("button", { name: /^Translation manager/ })).toHaveFocus();
});

test("the style profiles come, too, when the account is known only after the panel is there", async () => {
  const { screen, gateway } = await openPanel();
  gateway.listProfiles.mockResolvedValue(ok([{ id: "press", name: "Press office", shared: true }]));
  setAccounts({ orvel: { ...INITIAL_ORVEL_STATE, signedIn: true, accountId: "1002" } });
  await screen.getByRole("button", { name: /^Style profiles/ }).click();
  await expect.element(screen.getByRole("button", { name: "Press office" })).toBeVisible();
});
