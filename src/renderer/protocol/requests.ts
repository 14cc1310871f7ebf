import type { DiduvStyle } from "../../common/diduvStyle";
import type { ConferenceType, MeetingPlatform } from "../../common/meeting";
import type { DiduvStylePreference } from "../../common/settings";
import { toVcaLanguage } from "./languages";

/** Compared with the lowest version that a meeting accepts. */
export const CLIENT_COMPATIBILITY_VERSION = 0;
export const MAX_POSSIBLE_PARTICIPANT_IDS = 8;
/** How long one report of playing speech holds. */
export const PLAYBACK_REPORT_DURATION_SECONDS = 1;

/** What the session gives the client for one join attempt. */
export interface VcaConnectParams {
  /** The backend's address; empty in a replay. */
  vcaWsUrl: string;
  platform: MeetingPlatform;
  /** The raw meeting number. */
  conferenceId: string;
  participantId: string;
  possibleParticipantIds?: string[];
  isAnonymous?: boolean;
  meetingUrl: string;
  orvelAccessToken: string | null;
  /** Kept from an earlier connection to the same meeting. */
  participantToken: string | null;
  /** Asked before the connect request of every reconnect. */
  refreshCredentials?: () => Promise<{ orvelAccessToken: string | null }>;
}

export type FallbackDiduv = DiduvStylePreference["fallbackDiduv"];
type StandardDiduv = "defaultFemale" | "defaultMale";

/** What to read and hear. */
export interface VcaSubscriptions {
  /** A language key, or "ORIGINAL" for transcription only. */
  language: string;
  /** The voice's language, when it differs. */
  diduvLanguage?: string;
  diduvEnabled: boolean;
  originalSpeechEnabled?: boolean;
}

interface JoinInfo {
  joinUrl: string;
  useRecallBots?: true;
  enableFrictionlessJoin: true;
  enableCleanGuestExperience: false;
}

export interface ConnectRequest {
  type: ConferenceType;
  conferenceId: string;
  participantId: string;
  participantSecret: "";
  isAnonymous: boolean;
  possibleParticipantIds?: string[];
  orvelToken?: string;
  participantJoinInfo?: { participant: { participantToken: string } } | { zoom: { token: "" } };
  joinInfo?: { zoom: JoinInfo } | { googleMeet: JoinInfo } | { msTeams: JoinInfo };
}

/** Every request and its payload. */
export interface VcaRequests {
  connectRequest: ConnectRequest;
  chooseDiduvTypeRequest: { diduvCloned: { fallback: StandardDiduv } } | { diduvType: StandardDiduv };
  participantUpdateConfigurationRequest: { configurationOverrides: { options: Record<string, string> } };
  chooseSubtitlesRequest: {
    transcription: true;
    translations: string[];
    originalSpeech: boolean;
    translatedSpeeches: string[];
  };
  notifyAudioPlaybackRequest: { duration: { seconds: number } };
  startProcessingAudioRequest: Record<string, never>;
  stopProcessingAudioRequest: Record<string, never>;
  becomeHostRequest: Record<string, never>;
  definePresumedLanguageRequest: { presumedLanguage: string };
  requestAccessCodePromptRequest: Record<string, never>;
  supplyBotToAppParticipantTokenRequest: { token: string };
}

export function conferenceType(platform: MeetingPlatform): ConferenceType {
  if (platform === "zoom") return "Zoom";
  return platform === "meet" ? "GoogleMeet" : "Teams";
}

export function buildConnectRequest(params: VcaConnectParams, participantToken: string | null): ConnectRequest {
  const { platform, orvelAccessToken } = params;
  const candidates =
    platform === "meet" ? [] : [...new Set(params.possibleParticipantIds)].slice(0, MAX_POSSIBLE_PARTICIPANT_IDS);
  const participantJoinInfo = buildParticipantJoinInfo(platform, participantToken);
  const joinInfo = buildJoinInfo(params, Boolean(participantToken || orvelAccessToken));
  return {
    type: conferenceType(platform),
    conferenceId: params.conferenceId,
    participantId: params.participantId,
    participantSecret: "",
    isAnonymous: params.isAnonymous ?? true,
    ...(candidates.length > 0 && { possibleParticipantIds: candidates }),
    ...(orvelAccessToken && { orvelToken: orvelAccessToken }),
    ...(participantJoinInfo && { participantJoinInfo }),
    ...(joinInfo && { joinInfo }),
  };
}

function buildParticipantJoinInfo(
  platform: MeetingPlatform,
  participantToken: string | null,
): ConnectRequest["participantJoinInfo"] {
  if (participantToken) return { participant: { participantToken } };
  return platform === "zoom" ? { zoom: { token: "" } } : undefined;
}

/** Zoom and Meet links go out only with a credential; Teams needs its link in every case. */
function buildJoinInfo(
  { platform, meetingUrl: joinUrl }: VcaConnectParams,
  hasCredential: boolean,
): ConnectRequest["joinInfo"] {
  const guest = { enableFrictionlessJoin: true, enableCleanGuestExperience: false } as const;
  if (platform === "zoom") return hasCredential ? { zoom: { joinUrl, useRecallBots: true, ...guest } } : undefined;
  if (platform === "meet") return hasCredential ? { googleMeet: { joinUrl, ...guest } } : undefined;
  return { msTeams: { joinUrl, useRecallBots: true, ...guest } };
}

export function buildDiduvChoice(style: DiduvStyle, fallback: FallbackDiduv): VcaRequests["chooseDiduvTypeRequest"] {
  const standard = (voice: string): StandardDiduv => (voice === "female" ? "defaultFemale" : "defaultMale");
  return style === "speakerMatching"
    ? { diduvCloned: { fallback: standard(fallback) } }
    : { diduvType: standard(style) };
}

export function buildSubtitleChoice(choice: VcaSubscriptions): VcaRequests["chooseSubtitlesRequest"] {
  const { language, diduvLanguage, diduvEnabled, originalSpeechEnabled } = choice;
  const translated = language !== "ORIGINAL";
  const voiced = diduvEnabled && translated;
  return {
    transcription: true,
    translations: translated ? [toVcaLanguage(language)] : [],
    originalSpeech: voiced && originalSpeechEnabled !== false,
    translatedSpeeches: voiced ? [toVcaLanguage(diduvLanguage || language)] : [],
  };
}
