import type { UiLocale } from "../../src/common/i18n/locales";
import { desktopTexts } from "../../src/main/i18n/desktop";
import { pageTexts } from "../../src/renderer/i18n/resources";

type Tree = { readonly [key: string]: string | Tree };

export interface TranslatedText {
  /** With its namespace: "app.meetings.count_one", "desktop.tray.quit". */
  key: string;
  text: string;
  english: string;
}

/** Every text of a language beside the English one, those of the pages and of the main process. */
export function textsOf(locale: UiLocale): TranslatedText[] {
  const english = new Map(leaves(treeOf("en")));
  return leaves(treeOf(locale)).map(([key, text]) => ({
    key,
    text,
    english: english.get(key) ?? english.get(key.replace(/_\w+$/, "_other")) ?? "",
  }));
}

const treeOf = (locale: UiLocale): Tree => ({ ...pageTexts[locale], desktop: desktopTexts[locale] });

const leaves = (tree: Tree, path = ""): [key: string, text: string][] =>
  Object.entries(tree).flatMap(([name, value]) =>
    typeof value === "string" ? [[path + name, value]] : leaves(value, `${path}${name}.`),
  );
