import { normalizeLanguageKey } from "../../../src/common/i18n/languageKeys";
import { languageResources } from "../../../src/common/i18n/languages";
import type { Routes } from "../server";

const { translation, transcription } = languageResources.en;
const LANGUAGES = {
  transcription: Object.keys(transcription),
  translation: Object.keys(translation).filter((language) => normalizeLanguageKey(language) === language),
  translatedSpeech: ["en-US", "en-GB", "de", "es", "es-419", "fr-FR", "it", "ja", "nl", "pl", "pt-BR", "pt-PT", "uk"],
};
/** Spoken languages that are still tried out. */
const BETA = ["ga", "mt", "tl"];

/** What the voice backend answers outside a meeting. */
export function voiceRoutes(violation: (text: string) => void): Routes {
  const inspect = (request: Request, keys: string[] = []): URLSearchParams => {
    const { pathname, searchParams } = new URL(request.url);
    const sent = [...searchParams.keys()];
    if (sent.join() !== keys.join()) violation(`${pathname} is asked with the keys ${sent.join() || "none"}`);
    if (request.headers.get("accept") !== "application/json") violation(`${pathname} is asked without Accept`);
    return searchParams;
  };
  return {
    "GET /diduv/con/app/supported-languages": (request) => {
      inspect(request);
      return Response.json({
        transcription: LANGUAGES.transcription.map((language) => ({
          language,
          supportsLanguageDetection: !BETA.includes(language),
          availableInternally: !BETA.includes(language),
        })),
        translation: LANGUAGES.translation.map((language) => ({ language })),
        translatedSpeech: LANGUAGES.translatedSpeech.map((language) => ({ language })),
      });
    },
    "GET /diduv/con/app/retention-policy": (request) => {
      const type = inspect(request, ["conferenceId", "participantId", "conferenceType"]).get("conferenceType");
      if (!["Zoom", "GoogleMeet", "Teams"].includes(String(type))) violation(`unknown conference type ${type}`);
      return Response.json({
        userRole: request.headers.has("authorization") ? "loggedInAndInOrganization" : "guest",
        guestUserRetentionPolicy: "oneDay",
        organizationUserRetentionPolicy: "long",
        isUnattributed: false,
      });
    },
  };
}
