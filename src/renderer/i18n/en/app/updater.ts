export const updater = {
  // "Applications" is the folder of macOS, by the name that macOS gives it in your language.
  readOnlyVolumeTitle: "Move Orvel Diduv to Applications",
  readOnlyVolumeMessage:
    "Orvel Diduv can't update from its current location. Move the app to the Applications folder, reopen it, and try the update again.",
  upToDateTitle: "Orvel Diduv is up to date",
  upToDateMessage: "You're running the latest version.",
  // A command, over one of the four messages below.
  outdatedTitle: "Update Orvel Diduv to continue",
  outdatedMessage: "This version ({{version}}) is no longer supported.",
  // Where a company installs the application for its people, who can't update it themselves.
  outdatedManagedMessage:
    "This version ({{version}}) is no longer supported. Contact your IT department to get the latest version.",
  outdatedMessageUnknownVersion: "This version of Orvel Diduv is no longer supported.",
  outdatedManagedMessageUnknownVersion:
    "This version of Orvel Diduv is no longer supported. Contact your IT department to get the latest version.",
  outdatedCheck: "Check for updates",
  // The version is too old for one meeting, while others go on working.
  incompatibleMessage: "Your app version is incompatible with this meeting. Please update to the latest version.",
  incompatibleManagedMessage:
    "Your app version is incompatible with this meeting. Contact your IT department to get the latest version.",
  incompatibleDismiss: "Back to the app",
} as const;
