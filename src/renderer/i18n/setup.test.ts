import i18next from "i18next";
import { expect, test, vi } from "vitest";
import { eventually } from "../../../dev/testing/until";
import { activeUiLocale, initI18n, resolveBootstrapLocale, subscribeToLocaleChanges } from "./setup";

test.each([
  ["has no bridge", undefined],
  ["gets no answer", () => Promise.reject(new Error("closed"))],
])("a page that %s starts in English and says so in the log", async (_, getUiLocale) => {
  const warn = vi.spyOn(console, "warn").mockImplementation(() => {});
  expect(await resolveBootstrapLocale(getUiLocale)).toBe("en");
  expect(warn.mock.calls).toEqual([
    ["[i18n] UI locale fetch failed, falling back to default", { fallbackLocale: "en" }, expect.any(Error)],
  ]);
  warn.mockRestore();
});

test("a page follows the main process to another locale until it unsubscribes", async () => {
  await initI18n("pt_BR");
  expect(activeUiLocale()).toBe("pt-BR");

  const listeners = new Set<(locale: string) => void>();
  const unsubscribe = subscribeToLocaleChanges((listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  for (const announce of listeners) announce("de");
  await eventually(() => expect(activeUiLocale()).toBe("de"));

  unsubscribe();
  expect(listeners.size).toBe(0);
});

test("texts count, keep their values as typed, and answer the key when there is none", async () => {
  await initI18n("en");
  expect(i18next.t("meetings.count", { count: 1 })).toBe("1 meeting");
  expect(i18next.t("meetings.count", { count: 0 })).toBe("0 meetings");
  expect(i18next.t("liveMessages.messageAria", { name: "<b>$t(account.label) {{x}}</b>" })).toBe(
    "Message from <b>$t(account.label) {{x}}</b>",
  );
  expect(i18next.t("translation.xx", { ns: "languages" })).toBe("translation.xx");
});
