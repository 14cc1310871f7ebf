import type { Resource } from "i18next";
import { languageResources } from "../../common/i18n/languages";
import { SHIPPED_UI_LOCALES, type UiLocale } from "../../common/i18n/locales";
import { app } from "./en/app";
import { common } from "./en/common";
import { notificationPill } from "./en/notificationPill";
import { playbackPill } from "./en/playbackPill";
import { transcript } from "./en/transcript";

/** The texts that a lookup reads when it names no others: the main window's. */
export const defaultNS = "app";

const en = { app, common, transcript, notificationPill, playbackPill };

type PluralForm = Intl.LDMLPluralRule;

/**
 * The texts of a locale other than English: the same keys, of which the compiler misses none, and for a text with plural
 * forms those that the locale's own language has.
 */
export type Translated<English> = English extends string
  ? string
  : { [Key in keyof English as Key extends `${string}_${PluralForm}` ? never : Key]: Translated<English[Key]> } & {
      [Key in keyof English as Key extends `${infer Name}_${PluralForm}` ? `${Name}_${PluralForm}` : never]?: string;
    };

export type PageTexts = Translated<typeof en>;

/** A locale that isn't here yet shows English, text by text. */
const pageTexts: Partial<Record<UiLocale, PageTexts>> = { en };

/** Every text of every locale is in the page from the start, so that a switch loads nothing. */
export const resources: Resource = Object.fromEntries(
  SHIPPED_UI_LOCALES.map((locale) => [locale, { ...pageTexts[locale], languages: languageResources[locale] }]),
);

/** What the compiler checks lookups against: keys, and the names of the values that a text needs. */
export type TextResources = typeof en & { languages: Record<string, string> };
