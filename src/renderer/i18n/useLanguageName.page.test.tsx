/*
 * Mounts a small component once, then switches the locale under it, so the second expectation
 * passes only if the hook re-renders by itself.
 */
import i18next from "i18next";
import { expect, test } from "vitest";
import { render } from "vitest-browser-react";
import { initI18n } from "./setup";
import { useLanguageName } from "./useLanguageName";

function Names() {
  const languageName = useLanguageName();
  // The kind changes the result for zh: "Chinese" without it, "Chinese (Mandarin)" with
  // "transcription".
  return <p>{[languageName("zh"), languageName("zh", "transcription"), languageName("ro", "transcription")].join()}</p>;
}

test("the names on screen follow the interface's locale", async () => {
  await initI18n("en");
  const screen = await render(<Names />);
  await expect.element(screen.getByText("Chinese,Chinese (Mandarin),Romanian")).toBeVisible();
  await i18next.changeLanguage("de");
  await expect.element(screen.getByText("Chinesisch,Chinesisch (Mandarin),Rumänisch")).toBeVisible();
});
