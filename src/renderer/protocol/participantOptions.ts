import type { Formality } from "../../common/meeting";
import { nonEmptyString } from "./values";

/** The keys of the options that a translation manager sets for everyone, and that the backend echoes. */
export const GLOSSARY_ID_OPTION = "translation.glossary.id";
export const GLOSSARY_PRIORITY_OPTION = "translation.glossary.id.apply.priority";
export const SPOKEN_TERMS_ID_OPTION = "transcription.stream.spokenterms.id";
export const STYLE_PROFILE_ID_OPTION = "translation.styleprofile.id";
export const FORMALITY_OPTION_KEY = "translation.languageformality";
export const SESSION_STREAM_PROTOCOL_OPTION = "session.stream.protocol";

/** The value that clears a glossary, spoken-terms list or style profile. */
export const DEFAULT_OPTION_VALUE = "[default]";

export const FORMALITY_LANGUAGES = ["ja", "de", "es", "fr", "it", "nl", "pl", "pt", "ru", "pt-PT", "pt-BR"] as const;

export function buildFormalityOptionValue(formality: Formality): string {
  return FORMALITY_LANGUAGES.map((language) => `${language}=${formality}`).join(";");
}

/** The formality of the first language named; the client never sets languages apart. */
export function parseFormalityOptionValue(value: unknown): Formality | null {
  if (!nonEmptyString(value)) return null;
  const formality = value.split(";")[0]?.split("=")[1];
  return formality === "formal" || formality === "informal" ? formality : null;
}

export function parseRemoteCustomizationId(value: unknown): string | null {
  const id = typeof value === "string" ? value.trim() : "";
  return id === "" || id === DEFAULT_OPTION_VALUE ? null : id;
}

export function parseEchoedGlossaryIds(value: string | null | undefined): string[] {
  return (value ?? "")
    .split(",")
    .map((id) => id.trim())
    .filter(Boolean);
}

/** Several glossaries apply in the order of their selection. */
export function buildGlossaryConfigValue(ids: readonly string[]): string {
  return ids.join(",") || DEFAULT_OPTION_VALUE;
}

/** A style profile brings its own spoken-terms list, or none; the user's list holds only without a profile. */
export function chooseSpokenTermsId(profileListId: string | null, userListId: string, hasProfile: boolean): string {
  return (hasProfile ? profileListId : userListId) || DEFAULT_OPTION_VALUE;
}
