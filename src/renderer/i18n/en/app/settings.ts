export const settings = {
  title: "Settings",
  subtitle: "App preferences. Live meeting controls live in Online meeting during a call.",
  tabs: {
    general: "General",
    permissions: "Permissions",
    advanced: "Advanced",
  },
  fontSize: {
    small: "Small (16)",
    medium: "Medium (20)",
    large: "Large (28)",
    extraLarge: "Extra large (42)",
  },
  environment: {
    dev: "Dev",
    test: "Test",
    prod: "Production",
  },
  theme: {
    system: "Match system",
    light: "Light",
    dark: "Dark",
  },
  language: {
    group: "Language",
    label: "Display language",
    description: "Language for menus, buttons, and messages.",
    aria: "Display language",
    system: "System default ({{name}})",
  },
  appearance: {
    group: "Appearance",
    theme: {
      label: "Theme",
      description: "Light or dark colors for the app.",
      aria: "Theme",
    },
  },
  notifications: {
    group: "Notifications",
    meetingDetected: {
      label: "Notify me when a meeting is detected",
      description: "Show a notification to start translating when a Zoom, Teams, or Google Meet meeting is detected.",
    },
    test: {
      label: "Test notification",
      description: "Show a sample notification to preview it.",
      action: "Send test",
    },
    statusPill: {
      label: "Show status pill during meetings",
      description:
        "Show the small floating Orvel Diduv pill while a meeting is running and the app is in the background.",
    },
  },
  audio: {
    group: "Audio",
    outputDevice: {
      label: "Output device",
      description:
        "Choose where translated speech plays. Match this to the device you use for the meeting so translations don't come out of your speakers.",
      systemDefault: "System default",
      unavailable: "Saved device (not connected)",
      unknown: "Output device {{index}}",
      aria: "Audio output device",
    },
  },
  diduvStyle: {
    group: "What others hear",
    speakerMatch: {
      label: "Speaker match",
      description: "Your translated voice sounds like your own voice.",
    },
    fallback: {
      label: "Standard voice",
      descriptionOn: "For languages that don't support speaker match, listeners hear this standard voice.",
      descriptionOff: "Speaker match is off, so all listeners hear this standard voice.",
      female: "Female",
      male: "Male",
      aria: "Standard voice",
    },
  },
  subtitleAppearance: {
    group: "Subtitle appearance",
    fontSize: {
      label: "Font size",
      description: "Size of subtitle text in the transcript overlay.",
      aria: "Subtitle font size",
    },
    opacity: {
      label: "Opacity",
      description: "Transcript overlay background opacity.",
      aria: "Subtitle opacity",
    },
    reset: {
      label: "Reset subtitle appearance",
      description: "Restore font size and opacity to defaults.",
    },
  },
  translationAudio: {
    originalVolume: {
      label: "Original audio volume",
    },
  },
  account: {
    group: "Account",
    teams: {
      label: "Microsoft Teams",
      signedInAs: "Signed in as {{email}}.",
      signedIn: "Signed in.",
      signingIn: "Signing in…",
      notSignedIn: "Not signed in. Sign in to enable frictionless join on Teams meetings.",
      signIn: "Sign in with Teams",
    },
    accountSettings: {
      label: "Account settings",
      description: "Manage your Orvel account, glossaries, and team preferences on the web.",
      action: "Open",
    },
  },
  advanced: {
    group: "Advanced (beta)",
    betaUpdates: {
      label: "Beta updates",
      description: "Get each tagged release before it is published publicly.",
    },
  },
  privacy: {
    group: "Privacy",
    diagnostics: {
      label: "Send anonymous diagnostics",
      description:
        "Share crash reports and anonymous usage to help improve Orvel Diduv. Reports are scrubbed of transcripts, audio, and personal details before they are sent.",
    },
  },
  developer: {
    group: "Developer",
    environment: {
      label: "Environment",
      description: "Backend environment for Diduv APIs. Disconnect before changing it.",
      aria: "Environment",
    },
    cell: {
      label: "VCA cell",
      description: "Backend: {{host}}. Disconnect before changing it.",
      automatic: "Automatic",
    },
    overrides: {
      label: "Session config overrides",
      description:
        "Diduv Processor options sent with the meeting configuration in dev and test. Only the host's overrides apply. Changes restart the audio streams.",
      keyAria: "Option key",
      valueAria: "Option value",
      removeAria: "Remove override",
      add: "Add override",
    },
    playbackBuffer: {
      label: "Show playback buffer",
      description:
        "Show a status label in the meeting header with the queued translated audio and the playback speed. Read-only.",
    },
  },
  dangerZone: {
    group: "Danger zone",
    resetAll: {
      label: "Reset all settings",
      description:
        "Clears your Orvel and Teams sign-ins, all preferences, and your saved meetings and transcripts. Disconnects any active meeting.",
      action: "Reset all…",
    },
  },
  resetDialog: {
    title: "Reset all settings?",
    a11yDescription: "Confirm that you want to clear all stored preferences and disconnect any active meeting.",
    confirm: "Reset all",
    body: "This clears your language, output preferences, subtitle styling, saved meetings and transcripts, and your Orvel and Teams sessions.",
    activeMeetingWarning: "If you're in a meeting right now, it will disconnect.",
  },
} as const;
