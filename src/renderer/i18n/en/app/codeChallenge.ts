export const codeChallenge = {
  title: "Confirm you're attending the meeting",
  cancelAria: "Cancel",
  verifying: "Verifying…",
  verify: "Verify",
  invalidCode: "Security code invalid. Please try again.",
  step1: "Go to your {{platform}} meeting chat",
  step2: "Copy the code Orvel Diduv sent",
  step3: "Enter it below",
  codeLabel: "Access code",
  codePlaceholder: "XXXXXX",
  pastedToastTitle: "Pasted access code from clipboard",
  verified: "Code verified",
  fullDiskAccessHint:
    "With macOS Full Disk Access, Orvel Diduv recognizes your Microsoft account and skips this code. Turn it on later in Settings under Permissions; it applies from the next time you start the app.",
} as const;
