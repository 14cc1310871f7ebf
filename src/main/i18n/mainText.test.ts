import { beforeEach, expect, test } from "vitest";
import { changeMainLanguage, initMainI18n, t } from "./mainText";

beforeEach(() => initMainI18n("en-GB"));

test("a value appears as it is, markup and braces included", () => {
  expect(t("tray.language", { language: "<b>{{status}}</b> & $t(tray.quit)" })).toBe(
    "Language: <b>{{status}}</b> & $t(tray.quit)",
  );
});

test("a text that the interface's locale lacks is English", async () => {
  await changeMainLanguage("nl-BE");
  expect(t("dialog.resetAll.reset")).not.toBe("dialog.resetAll.reset");
});
