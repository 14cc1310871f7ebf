import type { UiLocale } from "../locales";
import { en, type LanguageNames } from "./en";

export type { LanguageNames };

/** The texts of the namespace `languages`, for the main process and every page. */
export const languageResources: Partial<Record<UiLocale, LanguageNames>> = { en };
