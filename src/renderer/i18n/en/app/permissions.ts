/** What macOS asks the user to allow. The three labels are the names of these permissions in macOS. */
export const permissions = {
  // States of one permission.
  granted: "Granted",
  notGranted: "Not granted",
  group: "macOS permissions",
  // Opens the system's settings.
  openSettings: "Open Settings",
  // A button.
  allow: "Allow",
  // The heading in the privacy settings of macOS, not the quality of being easy to reach.
  accessibility: {
    label: "Accessibility",
    // Each description says what the permission is for: "(It) finds calls …".
    description:
      "Finds Zoom, Teams, or Google Meet calls in your browser and reads the Zoom invite link, so you do not paste it by hand.",
  },
  screenRecording: {
    label: "Screen & system audio recording",
    description: "Mutes the meeting app while Orvel Diduv speaks the translation.",
  },
  fullDiskAccess: {
    label: "Full Disk Access",
    description:
      "We're asking for Full Disk Access as an optional permission as it allows us to provide a seamless experience to receive Diduv Translation through a pre-authentication of you as a participant.",
  },
  restartHint: "Some permissions only take effect after you quit and reopen Orvel Diduv.",
} as const;
