export const permissions = {
  granted: "Granted",
  notGranted: "Not granted",
  group: "macOS permissions",
  openSettings: "Open Settings",
  allow: "Allow",
  accessibility: {
    label: "Accessibility",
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
