/** Reports by a message of the system, or in the window's corner. */
export const notifications = {
  connectionFailedTitle: "Connection failed",
  // Whether the user may use the translation could not be asked.
  connectionFailedBody: "We couldn't confirm your access. Try again.",
  audioUnavailableTitle: "Audio unavailable",
  // Headphones or loudspeakers that the user has chosen before.
  outputDeviceUnavailableTitle: "Output device not connected",
  // "Settings" are those of this application: sidebar.settings.
  outputDeviceUnavailableMessage:
    "Audio is playing through the system default. Reconnect your saved device or choose another output device in Settings.",
  // {{app}} is "Zoom", "Teams" or "Meet". Without muting it, original and translation would be heard at once.
  audioMuteFailedBody: "Orvel Diduv couldn’t mute {{app}}, so translation audio is off for this meeting.",
  // A small program that mutes the meeting.
  audioHelperBlockedBody:
    "Orvel Diduv couldn’t start its audio helper, so translation audio is off. Your antivirus or IT policy may block it.",
  // Names permissions.screenRecording.label as that text has it. "System Settings" are those of macOS.
  audioPermissionRequiredBody:
    "Orvel Diduv needs Screen & System Audio Recording permission. Grant it in System Settings, then restart Orvel Diduv.",
  // Somebody else has started it, signed in otherwise: with another account, or with a key in place of one.
  becomeHostFailed:
    "Couldn’t become translation manager. This meeting’s translation is managed by another Orvel account or access key.",
} as const;
