import type { UiLocale } from "../locales";
import { cs } from "./cs";
import { de } from "./de";
import { en, type LocaleNames } from "./en";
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

const locales: Record<UiLocale, LocaleNames> = {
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

/** What can be translated into but isn't transcribed, beside every variant of a language. */
const NOT_SPOKEN = ["auto_detect", "ro", "uk"];

function bothTables({ translation, transcription }: LocaleNames) {
  const spoken = Object.entries(translation).filter(([key]) => !key.includes("-") && !NOT_SPOKEN.includes(key));
  return { translation, transcription: { ...Object.fromEntries(spoken), ...transcription } };
}

/** The texts of the namespace `languages`, for the main process and every page. */
export const languageResources = Object.fromEntries(
  Object.entries(locales).map(([locale, names]) => [locale, bothTables(names)]),
) as Record<UiLocale, ReturnType<typeof bothTables>>;
