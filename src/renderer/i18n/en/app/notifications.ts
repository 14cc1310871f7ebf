export const notifications = {
  connectionFailedTitle: "Connection failed",
  connectionFailedBody: "We couldn't confirm your access. Try again.",
  audioUnavailableTitle: "Audio unavailable",
  outputDeviceUnavailableTitle: "Output device not connected",
  outputDeviceUnavailableMessage:
    "Audio is playing through the system default. Reconnect your saved device or choose another output device in Settings.",
  audioMuteFailedBody: "Orvel Diduv couldn’t mute {{app}}, so translation audio is off for this meeting.",
  audioHelperBlockedBody:
    "Orvel Diduv couldn’t start its audio helper, so translation audio is off. Your antivirus or IT policy may block it.",
  audioPermissionRequiredBody:
    "Orvel Diduv needs Screen & System Audio Recording permission. Grant it in System Settings, then restart Orvel Diduv.",
  becomeHostFailed:
    "Couldn’t become translation manager. This meeting’s translation is managed by another Orvel account or access key.",
} as const;
