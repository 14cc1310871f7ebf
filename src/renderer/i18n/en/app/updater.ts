export const updater = {
  readOnlyVolumeTitle: "Move Orvel Diduv to Applications",
  readOnlyVolumeMessage:
    "Orvel Diduv can't update from its current location. Move the app to the Applications folder, reopen it, and try the update again.",
  upToDateTitle: "Orvel Diduv is up to date",
  upToDateMessage: "You're running the latest version.",
  outdatedTitle: "Update Orvel Diduv to continue",
  outdatedMessage: "This version ({{version}}) is no longer supported.",
  outdatedManagedMessage:
    "This version ({{version}}) is no longer supported. Contact your IT department to get the latest version.",
  outdatedMessageUnknownVersion: "This version of Orvel Diduv is no longer supported.",
  outdatedManagedMessageUnknownVersion:
    "This version of Orvel Diduv is no longer supported. Contact your IT department to get the latest version.",
  outdatedCheck: "Check for updates",
  incompatibleMessage: "Your app version is incompatible with this meeting. Please update to the latest version.",
  incompatibleManagedMessage:
    "Your app version is incompatible with this meeting. Contact your IT department to get the latest version.",
  incompatibleDismiss: "Back to the app",
} as const;
