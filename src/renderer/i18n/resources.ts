import type { Resource } from "i18next";
import { languageResources } from "../../common/i18n/languages";
import { SHIPPED_UI_LOCALES, type UiLocale } from "../../common/i18n/locales";
import { cs } from "./cs";
import { de } from "./de";
import { esEs } from "./es-ES";
import { fr } from "./fr";
import { id } from "./id";
import { it } from "./it";
import { ja } from "./ja";
import { ko } from "./ko";
import { nl } from "./nl";
import { en, type PageTexts } from "./pageTexts";
import { pl } from "./pl";
import { ptBr } from "./pt-BR";
import { ptPt } from "./pt-PT";
import { ru } from "./ru";
import { sv } from "./sv";
import { tr } from "./tr";
import { uk } from "./uk";
import { zh } from "./zh";

/** The texts that a lookup reads when it names no others: the main window's. */
export const defaultNS = "app";

export const pageTexts: { [Locale in UiLocale]: PageTexts<Locale> } = {
  en,
  cs,
  de,
  "es-ES": esEs,
  fr,
  id,
  it,
  ja,
  ko,
  nl,
  pl,
  "pt-BR": ptBr,
  "pt-PT": ptPt,
  ru,
  sv,
  tr,
  uk,
  zh,
};

/** Every text of every locale is in the page from the start, so that a switch loads nothing. */
export const resources: Resource = Object.fromEntries(
  SHIPPED_UI_LOCALES.map((locale) => [locale, { ...pageTexts[locale], languages: languageResources[locale] }]),
);

/** What the compiler checks lookups against: keys, and the names of the values that a text needs. */
export type TextResources = typeof en & { languages: Record<string, string> };
