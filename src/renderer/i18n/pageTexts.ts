import type { UiLocale } from "../../common/i18n/locales";
import { app } from "./en/app";
import { common } from "./en/common";
import { notificationPill } from "./en/notificationPill";
import { playbackPill } from "./en/playbackPill";
import { transcript } from "./en/transcript";

export const en = { app, common, transcript, notificationPill, playbackPill };

/** The forms that a counted text has in a language. French counts whole millions apart, which no meeting reaches. */
type PluralForms<Locale extends UiLocale, Text> = Locale extends "zh"
  ? "other"
  : Locale extends "cs"
    ? "one" | "few" | "other"
    : Locale extends "pl" | "ru" | "uk"
      ? "one" | "few" | "many" | "other"
      : Locale extends "fr"
        ? "one" | "other" | (Text extends "count" | "minutes" | "hours" ? never : "many")
        : "one" | "other";

type Translated<English, Locale extends UiLocale> = English extends string
  ? string
  : {
      [Key in keyof English as Key extends `${infer Text}_${"one" | "other"}`
        ? `${Text}_${PluralForms<Locale, Text>}`
        : Key]: Translated<English[Key], Locale>;
    };

/** All texts of the pages in one language: the keys of the English ones, with the plural forms of its own. */
export type PageTexts<Locale extends UiLocale> = Translated<typeof en, Locale>;
