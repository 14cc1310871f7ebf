/** The start page: a field for a meeting's link, or a meeting that was found on this computer. */
export const idle = {
  // A call to do so, like the button "submit".
  title: "Translate your meeting",
  // Zoom, Teams and Google Meet are all meant.
  subtitle: "Paste a link, or connect to a meeting we detected.",
  // Below the field, when what stands in it is no meeting's link.
  urlError: "Paste a meeting URL",
  // {{platform}} is "Zoom", "Microsoft Teams" or "Google Meet", here and in pastedToastTitle.
  detectedTitle: "{{platform}} meeting detected",
  // The permission of macOS: names permissions.accessibility.label as that text has it.
  detectedNeedsAccessibility: "Allow Accessibility so we can read the meeting link, or paste it below.",
  // A button.
  grantAccess: "Grant access",
  // Hides it here; the meeting goes on.
  dismissDetectedAria: "Dismiss detected meeting",
  submit: "Translate meeting",
  // A report: the application has done it by itself.
  pastedToastTitle: "Pasted {{platform}} link from clipboard",
  urlLabel: "Meeting link",
  // "To join": the translation joins the meeting; the user is in it already.
  manualLinkNeeded: "We could not identify this meeting. Paste the invite link to join.",
} as const;
