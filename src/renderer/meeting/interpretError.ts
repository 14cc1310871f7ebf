/** Why the meeting's bot left or never came, by what the user can do about it. The reasons are the backend's names. */
const botLeaveBuckets = {
  meetingLinkFaulty: {
    canRetry: false,
    reasons: [
      "meeting_link_expired",
      "meeting_link_invalid",
      "meeting_not_found",
      "zoom_invalid_webinar_invite",
      "zoom_diduv_recording_not_supported",
    ],
  },
  meetingFull: {
    canRetry: true,
    reasons: ["meeting_full"],
  },
  waitingRoomOrHostInactive: {
    canRetry: true,
    reasons: [
      "timeout_exceeded_waiting_room",
      "call_ended_by_platform_waiting_room_timeout",
      "zoom_meeting_host_inactive",
      "zoom_bot_in_waiting_room",
    ],
  },
  meetingNotStarted: {
    canRetry: true,
    reasons: [
      "meeting_not_started",
      "microsoft_teams_event_not_started_for_external",
      "zoom_another_meeting_in_progress",
      "meeting_ended",
      "google_meet_meeting_room_not_ready",
    ],
  },
  botKicked: {
    canRetry: true,
    reasons: ["bot_kicked_from_call", "bot_kicked_from_waiting_room", "google_meet_watermark_kicked"],
  },
  breakoutRoomUnsupported: {
    canRetry: false,
    reasons: [
      "microsoft_teams_breakout_room_unsupported",
      "google_meet_permission_denied_breakout",
      "breakout_room_not_open",
    ],
  },
  sessionLimitReached: {
    canRetry: false,
    reasons: ["timeout_exceeded_in_call_recording", "timeout_exceeded_max_duration"],
  },
  recordingPermissionDenied: {
    canRetry: true,
    reasons: [
      "zoom_local_recording_disabled",
      "zoom_local_recording_request_disabled",
      "zoom_local_recording_request_disabled_by_host",
      "zoom_local_recording_denied",
      "zoom_local_recording_request_denied_by_host",
      "zoom_local_recording_grant_not_supported",
      "zoom_host_not_present",
      "timeout_exceeded_recording_permission_denied",
    ],
  },
  inactivity: {
    canRetry: true,
    reasons: [
      "timeout_exceeded_noone_joined",
      "timeout_exceeded_everyone_left",
      "timeout_exceeded_silence_detected",
      "timeout_exceeded_only_bots_detected_using_participant_names",
      "timeout_exceeded_only_bots_detected_using_participant_events",
    ],
  },
  technical: {
    canRetry: true,
    reasons: [
      "bot_errored",
      "failed_to_launch_in_time",
      "timeout_exceeded_in_call_not_recording",
      "webex_join_meeting_error",
      "webex_user_has_excessive_device_registrations",
      "microsoft_teams_internal_error",
      "microsoft_teams_call_dropped",
      "zoom_internal_error",
      "zoom_error_multiple_device_join",
      "zoom_connection_failed",
      "zoom_join_timeout",
      "google_meet_video_error",
      "google_meet_login_not_available",
      "google_meet_sign_in_failed",
      "google_meet_sso_sign_in_failed",
      "google_meet_sign_in_missing_login_credentials",
      "google_meet_sign_in_missing_recovery_credentials",
      "google_meet_sso_sign_in_missing_login_credentials",
      "google_meet_sso_sign_in_missing_totp_secret",
    ],
  },
  unrecoverable: {
    canRetry: false,
    reasons: [
      "zoom_sdk_credentials_missing",
      "zoom_sdk_update_required",
      "zoom_sdk_app_not_published",
      "zoom_invalid_join_token",
      "zoom_invalid_signature",
      "microsoft_teams_2fa_required",
      "microsoft_teams_townhall_meeting_not_supported",
      "sso_login_account_disabled",
      "webex_service_app_unauthorized",
      "zoom_obf_or_zak_missing_or_invalid",
      "zoom_token_expired",
      "google_meet_internal_error",
    ],
  },
  humanVerification: {
    canRetry: false,
    reasons: ["microsoft_teams_captcha_error", "zoom_captcha_required", "google_meet_sign_in_captcha_failed"],
  },
  loginRequired: {
    canRetry: false,
    reasons: [
      "zoom_email_required",
      "meeting_requires_sign_in",
      "microsoft_teams_sign_in_failed",
      "microsoft_teams_sign_in_credentials_missing",
      "zoom_anonymous_join_not_allowed",
    ],
  },
  settingsBlock: {
    canRetry: false,
    reasons: [
      "microsoft_teams_bot_not_invited",
      "microsoft_teams_captions_failure",
      "zoom_email_blocked_by_admin",
      "zoom_sdk_key_blocked_by_host_admin",
      "zoom_account_blocked",
      "zoom_authorized_participants_only",
      "zoom_bot_blocked",
      "zoom_obf_user_not_in_meeting",
      "meeting_not_accessible",
      "zoom_meeting_not_accessible",
      "google_meet_bot_blocked",
      "google_meet_knocking_disabled",
    ],
  },
  companySettings: {
    canRetry: false,
    reasons: ["google_meet_organisation_restricted"],
  },
  meetingPasswordIncorrect: {
    canRetry: false,
    reasons: ["meeting_password_incorrect", "webex_password_required", "webex_pin_required"],
  },
  zoomRegistrationRequired: {
    canRetry: false,
    reasons: ["zoom_registration_required", "meeting_requires_registration"],
  },
  meetingLocked: {
    canRetry: true,
    reasons: ["meeting_locked"],
  },
  webJoinRequired: {
    canRetry: false,
    reasons: ["zoom_web_disallowed"],
  },
} as const satisfies Record<string, { canRetry: boolean; reasons: readonly string[] }>;

export type BotLeaveBucket = keyof typeof botLeaveBuckets;

/** What the error card tells; its texts are found by the same path. */
export type ErrorCardKey =
  | `botLeave.${BotLeaveBucket}`
  | `conferenceGone.${"inactivity" | "ended"}`
  | "botUnavailable"
  | "screenPermission"
  | "muteFailed"
  | "signInRequired"
  | "invalidLink"
  | "network"
  | "verification"
  | "notHost"
  | "generic";

const bucketOfReason = new Map<string, BotLeaveBucket>(
  Object.entries(botLeaveBuckets).flatMap(([bucket, { reasons }]) =>
    reasons.map((reason): [string, BotLeaveBucket] => [reason, bucket as BotLeaveBucket]),
  ),
);

/** The first rule that fits decides, so a code error that mentions a timeout is a network error. */
const rules: [pattern: RegExp, key: ErrorCardKey][] = [
  [/permission.*(screen|audio)|(screen|audio).*permission/s, "screenPermission"],
  [/failed to mute/, "muteFailed"],
  [/no authentication provided/, "signInRequired"],
  [/join url is not a valid conference url/, "invalidLink"],
  [/websocket|network|fetch|econn|timeout/, "network"],
  [/verification|code/, "verification"],
  [/bot.*(unavailable|not present)|(unavailable|not present).*bot/s, "botUnavailable"],
  [
    /not the host|cannot start audio processing|become host|become meeting manager|invalid subscription for conference/,
    "notHost",
  ],
];

/** Finds out what a failed meeting's error text means for the user. */
export function interpretError(rawError: string): ErrorCardKey {
  const text = rawError.toLowerCase();
  const [, kind, detail] = /^(botleave|conferencegone):(.*)$/s.exec(text) ?? [];
  if (kind === "botleave") {
    const bucket = bucketOfReason.get(detail!);
    return bucket ? `botLeave.${bucket}` : "botUnavailable";
  }
  if (kind === "conferencegone") return `conferenceGone.${detail === "noaudiotimeout" ? "inactivity" : "ended"}`;
  return rules.find(([pattern]) => pattern.test(text))?.[1] ?? "generic";
}

/** Whether joining again may help. */
export function isRetryableBotError(key: ErrorCardKey): boolean {
  if (key === "botUnavailable") return true;
  const [kind, bucket] = key.split(".");
  return kind === "botLeave" && botLeaveBuckets[bucket as BotLeaveBucket].canRetry;
}
