/*
 * Keeps the supported languages, null until they are first set; the setter's type offers no way
 * back to null.
 */
import type { SupportedLanguages } from "../../common/languages";
import { pageStore } from "./pageStore";

const [store, patch] = pageStore<{ supportedLanguages: SupportedLanguages | null }>({ supportedLanguages: null });

export const useSupportedLanguagesStore = store;

export const setSupportedLanguages = (supportedLanguages: SupportedLanguages) => patch({ supportedLanguages });
