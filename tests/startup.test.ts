import { expect } from "vitest";
import { test } from "./driver";

test("the main window opens with its page and bridge object", async ({ launch }) => {
  const application = launch();
  const page = await application.page();
  expect(await page.evaluate("Object.keys(desktopAPI).length")).toBe(124);
  expect(await application.desk.windows()).toMatchObject([{ title: "Orvel Diduv", visible: true, focused: true }]);
});
