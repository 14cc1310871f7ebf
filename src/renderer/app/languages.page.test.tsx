import { expect, test } from "vitest";
import { page, userEvent } from "vitest/browser";
import { setView } from "../stores/uiStore";
import { cutInAnyLanguage } from "../testing/everyLanguage";
import { renderPage } from "../testing/renderPage";
import { App } from "./App";
import { prepareScreens, screens } from "./testing/screens";

test("no language has a menu that reaches out of the smallest window", async () => {
  await page.viewport(1140, 750);
  prepareScreens();
  await renderPage(<App />);
  const openMeetingMenu = () => page.getByRole("button", { name: /^More actions/ }).click();
  const openLanguages = async () => {
    await userEvent.keyboard("{Escape}");
    setView("settings");
    await expect.element(page.getByText("Display language")).toBeVisible();
    page.getByRole("combobox", { name: "Display language" }).element().focus();
    await userEvent.keyboard("{ArrowDown}");
  };
  const cut = await cutInAnyLanguage([
    ["what can be done with a past meeting", openMeetingMenu, "Join meeting again"],
    ["languages to choose from", openLanguages, "Čeština"],
  ]);
  expect(cut).toEqual([]);
});

test("no language has a text that is cut in the smallest window", async () => {
  await page.viewport(1140, 750);
  prepareScreens();
  await renderPage(<App />);
  expect(await cutInAnyLanguage(screens)).toEqual([]);
}, 300_000);
