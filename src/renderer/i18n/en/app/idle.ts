export const idle = {
  title: "Translate your meeting",
  subtitle: "Paste a link, or connect to a meeting we detected.",
  urlError: "Paste a meeting URL",
  detectedTitle: "{{platform}} meeting detected",
  detectedNeedsAccessibility: "Allow Accessibility so we can read the meeting link, or paste it below.",
  grantAccess: "Grant access",
  dismissDetectedAria: "Dismiss detected meeting",
  submit: "Translate meeting",
  pastedToastTitle: "Pasted {{platform}} link from clipboard",
  urlLabel: "Meeting link",
  manualLinkNeeded: "We could not identify this meeting. Paste the invite link to join.",
} as const;
