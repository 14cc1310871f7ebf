/*
 * Gathers the language objects into one table keyed by UI locale. Record<UiLocale, …> demands an
 * entry for each locale, so one added to UiLocale without texts here fails to compile.
 */
import type { UiLocale } from "../../../common/i18n/locales";
import { cs } from "./cs";
import { de } from "./de";
import { type DesktopTexts, en } from "./en";
import { esEs } from "./es-ES";
import { fr } from "./fr";
import { id } from "./id";
import { it } from "./it";
import { ja } from "./ja";
import { ko } from "./ko";
import { nl } from "./nl";
import { pl } from "./pl";
import { ptBr } from "./pt-BR";
import { ptPt } from "./pt-PT";
import { ru } from "./ru";
import { sv } from "./sv";
import { tr } from "./tr";
import { uk } from "./uk";
import { zh } from "./zh";

/**
 * Re-exported so that users of the table can import its type from here too.
 */
export type { DesktopTexts };

/** The tray's, the windows' and the native dialogs' texts. */
export const desktopTexts: Record<UiLocale, DesktopTexts> = {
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
