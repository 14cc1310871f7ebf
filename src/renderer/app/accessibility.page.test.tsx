import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { accessibilityFaults } from "../../../dev/testing/accessibilityFaults";
import type { ColorScheme } from "../design-system";
import { renderPage } from "../testing/renderPage";
import { App } from "./App";
import { prepareScreens, screens } from "./testing/screens";

test.each<ColorScheme>(["light", "dark"])(
  "no screen has an accessibility fault in the %s scheme",
  async (scheme) => {
    await page.viewport(1140, 750);
    document.documentElement.lang = "en";
    document.title = "Orvel Diduv";
    prepareScreens();
    const screen = await renderPage(<App />, scheme);
    await expect.element(screen.getByRole("button", { name: "Environment, Dev" })).toBeVisible();

    for (const [name, open, sign] of screens) {
      await open();
      await expect.element(screen.getByText(sign, { exact: true }).first()).toBeVisible();
      // Colours and panels fade in, and half transparent text has less contrast.
      await expect
        .poll(() => accessibilityFaults(document.documentElement), { message: name, timeout: 5000 })
        .toEqual([]);
    }
  },
  300_000,
);
