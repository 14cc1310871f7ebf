import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { cutInAnyLanguage } from "../testing/everyLanguage";
import { renderPage } from "../testing/renderPage";
import { App } from "./App";
import { prepareScreens, screens } from "./testing/screens";

test("no language has a text that is cut in the smallest window", async () => {
  await page.viewport(1140, 750);
  prepareScreens();
  await renderPage(<App />);
  expect(await cutInAnyLanguage(screens)).toEqual([]);
}, 300_000);
