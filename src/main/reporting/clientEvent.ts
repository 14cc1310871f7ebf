import { appState } from "../state/appState";
import { type DiduvEventSpec, eventVersion } from "./diduvEvents";

/** The meeting in which something happened, without anybody's name in it. */
export interface ConferenceAmbientContext {
  translation_lang?: string;
  is_translation_manager?: boolean;
  is_connected?: boolean;
  is_showing_transcription?: boolean;
  bot_status?: string;
  conference_session_id?: string;
}

export function conferencesAmbient(): ConferenceAmbientContext {
  const { currentLanguage, vcaState, isConnected, showOriginalTranscription, conferenceSessionId } = appState();
  return compactAmbient({
    translation_lang: currentLanguage,
    is_translation_manager: vcaState?.isHost ?? false,
    is_connected: isConnected,
    is_showing_transcription: showOriginalTranscription,
    bot_status: vcaState?.botStatus ?? "not_present",
    conference_session_id: conferenceSessionId ?? undefined,
  });
}

export function compactAmbient(context: ConferenceAmbientContext): ConferenceAmbientContext {
  return Object.fromEntries(Object.entries(context).filter(([, value]) => value !== undefined && value !== null));
}

/** Who sends an event: an installation, never a person. */
export interface DiduvEventEnvelope {
  anonymousId: string;
  sessionId: string;
  locale: string;
  userAgent: string;
  appVersion: string;
  os: string;
  osVersion: string;
  userLoggedIn: boolean;
  occurredAt: Date;
}

const COMPANION_URL = "orvel-voice://diduv/meetings";
const COMPANION_PAGE_ID = 3100;

/** The body of one request to the event service. */
export function buildDiduvClientEvent(
  { eventName, eventType, payload, result }: DiduvEventSpec,
  context: ConferenceAmbientContext,
  envelope: DiduvEventEnvelope,
) {
  const ambient = compactAmbient(context);
  return {
    occurred_at: envelope.occurredAt.toISOString(),
    event_name: eventName,
    event_type: eventType,
    event_version: eventVersion(eventName),
    trigger_area: "TRIGGER_AREA_DIDUV_CONFERENCES",
    ...(payload && { payload }),
    ...(result && { result }),
    anonymous_id: envelope.anonymousId,
    session_id: envelope.sessionId,
    url: COMPANION_URL,
    url_full: COMPANION_URL,
    locale: envelope.locale,
    user_agent: envelope.userAgent,
    page_id: COMPANION_PAGE_ID,
    user_state: { user_logged_in: envelope.userLoggedIn },
    platform: {
      client_type: "CLIENT_TYPE_DIDUV",
      platform_category: "PLATFORM_CATEGORY_DESKTOP",
      platform_version: envelope.appVersion,
      os: envelope.os,
      os_version: envelope.osVersion,
    },
    ...(Object.keys(ambient).length > 0 && { ambient_context: ambient }),
  };
}

export type DiduvClientEvent = ReturnType<typeof buildDiduvClientEvent>;
