/** A dialog: the bot has sent a code to the meeting's chat, and the user proves with it that they take part. */
export const codeChallenge = {
  title: "Confirm you're attending the meeting",
  cancelAria: "Cancel",
  // Stands in for the button "Verify" while the code is being checked.
  verifying: "Verifying…",
  verify: "Verify",
  // The code that codeLabel names.
  invalidCode: "Security code invalid. Please try again.",
  // {{platform}} is "Zoom", "Microsoft Teams", "Google Meet" or meetings.platform.unknown.
  step1: "Go to your {{platform}} meeting chat",
  step2: "Copy the code Orvel Diduv sent",
  step3: "Enter it below",
  codeLabel: "Access code",
  // Stands in the empty field: as many letters as the code has.
  codePlaceholder: "XXXXXX",
  // A report: the application has done it by itself.
  pastedToastTitle: "Pasted access code from clipboard",
  verified: "Code verified",
  // Names permissions.fullDiskAccess.label, sidebar.settings and settings.tabs.permissions as those texts have them.
  fullDiskAccessHint:
    "With macOS Full Disk Access, Orvel Diduv recognizes your Microsoft account and skips this code. Turn it on later in Settings under Permissions; it applies from the next time you start the app.",
} as const;
