export const settings = {
  title: "Settings",
  // The second sentence says where to find the controls of a running meeting. Names sidebar.home as that text has it.
  subtitle: "App preferences. Live meeting controls live in Online meeting during a call.",
  tabs: {
    general: "General",
    permissions: "Permissions",
    advanced: "Advanced",
  },
  fontSize: {
    // Letters, in a list; the number is their size.
    small: "Small (16)",
    medium: "Medium (20)",
    large: "Large (28)",
    extraLarge: "Extra large (42)",
  },
  // The maker's servers: for developing, for testing, and those that everybody uses.
  environment: {
    dev: "Dev",
    test: "Test",
    prod: "Production",
  },
  theme: {
    // As the system has it: light or dark.
    system: "Match system",
    light: "Light",
    dark: "Dark",
  },
  language: {
    group: "Language",
    // The language that this application is shown in.
    label: "Display language",
    description: "Language for menus, buttons, and messages.",
    aria: "Display language",
    // As the system has it. {{name}} is a language: "Deutsch".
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
      // A switch. "Me" is the user.
      label: "Notify me when a meeting is detected",
      // Zoom, Teams and Google Meet are all meant.
      description: "Show a notification to start translating when a Zoom, Teams, or Google Meet meeting is detected.",
    },
    test: {
      label: "Test notification",
      // "Sample": one to look at.
      description: "Show a sample notification to preview it.",
      // A button that shows a notification as a sample.
      action: "Send test",
    },
    // A small window that floats over all others. "In the background": behind other windows.
    statusPill: {
      label: "Show status pill during meetings",
      description:
        "Show the small floating Orvel Diduv pill while a meeting is running and the app is in the background.",
    },
  },
  audio: {
    group: "Audio",
    // Headphones or loudspeakers.
    outputDevice: {
      label: "Output device",
      description:
        "Choose where translated speech plays. Match this to the device you use for the meeting so translations don't come out of your speakers.",
      // The first in the list of devices: the one that the system uses.
      systemDefault: "System default",
      // The device that the user has chosen before.
      unavailable: "Saved device (not connected)",
      // For devices without a name; {{index}} counts them.
      unknown: "Output device {{index}}",
      aria: "Audio output device",
    },
  },
  // The voice in which others hear the translation of what the user says. See onboarding.diduvStyle.
  diduvStyle: {
    group: "What others hear",
    speakerMatch: {
      label: "Speaker match",
      description: "Your translated voice sounds like your own voice.",
    },
    fallback: {
      label: "Standard voice",
      // Names speakerMatch.label as that text has it, like the next.
      descriptionOn: "For languages that don't support speaker match, listeners hear this standard voice.",
      descriptionOff: "Speaker match is off, so all listeners hear this standard voice.",
      female: "Female",
      male: "Male",
      aria: "Standard voice",
    },
  },
  // The small window with subtitles that stays over all others, also called "transcript overlay". It has one name
  // everywhere: connectedView.openFloatingWindow, playbackPill and transcript speak of it, too.
  subtitleAppearance: {
    group: "Subtitle appearance",
    fontSize: {
      label: "Font size",
      description: "Size of subtitle text in the transcript overlay.",
      aria: "Subtitle font size",
    },
    // At 100 % nothing behind the window can be seen: opacity, not transparency.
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
    // A slider: how loud the voices of the people are, behind the translation. onboarding.etiquette names it.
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
      // Who has signed in joins a meeting without pasting its link.
      notSignedIn: "Not signed in. Sign in to enable frictionless join on Teams meetings.",
      signIn: "Sign in with Teams",
    },
    accountSettings: {
      label: "Account settings",
      // "Team" of colleagues, not the product Teams. "On the web": the page opens in the browser.
      description: "Manage your Orvel account, glossaries, and team preferences on the web.",
      action: "Open",
    },
  },
  advanced: {
    // The word of settings.tabs.advanced. "Beta" as in header.betaAppBadge.
    group: "Advanced (beta)",
    betaUpdates: {
      label: "Beta updates",
      // New versions, before everybody gets them.
      description: "Get each tagged release before it is published publicly.",
    },
  },
  privacy: {
    group: "Privacy",
    diagnostics: {
      label: "Send anonymous diagnostics",
      // Also asks for consent at the first start. "Scrubbed of": these are taken out.
      description:
        "Share crash reports and anonymous usage to help improve Orvel Diduv. Reports are scrubbed of transcripts, audio, and personal details before they are sent.",
    },
  },
  // For the people who build the application: their own words, as they say them at work.
  developer: {
    group: "Developer",
    environment: {
      label: "Environment",
      // "Backend": the servers. "Disconnect": end the translation of the meeting. Also in the next description.
      description: "Backend environment for Diduv APIs. Disconnect before changing it.",
      aria: "Environment",
    },
    // A "cell" is one of several groups of servers. {{host}} is an address.
    cell: {
      label: "VCA cell",
      description: "Backend: {{host}}. Disconnect before changing it.",
      automatic: "Automatic",
    },
    // Values that replace the usual ones. A "key" is the name of an option.
    overrides: {
      label: "Session config overrides",
      // "Diduv Processor" is the name of a program. "Host" is the translation manager.
      description:
        "Diduv Processor options sent with the meeting configuration in dev and test. Only the host's overrides apply. Changes restart the audio streams.",
      keyAria: "Option key",
      valueAria: "Option value",
      removeAria: "Remove override",
      add: "Add override",
    },
    playbackBuffer: {
      label: "Show playback buffer",
      // The "playback buffer" holds translated speech until it is played.
      description:
        "Show a status label in the meeting header with the queued translated audio and the playback speed. Read-only.",
    },
  },
  // What can't be undone.
  dangerZone: {
    group: "Danger zone",
    resetAll: {
      label: "Reset all settings",
      // Of the sign-ins only: the user is signed out, no account is deleted. "Disconnects": the translation of a meeting
      // ends. The call itself goes on, with the user in it; so also in resetDialog.
      description:
        "Clears your Orvel and Teams sign-ins, all preferences, and your saved meetings and transcripts. Disconnects any active meeting.",
      action: "Reset all…",
    },
  },
  resetDialog: {
    title: "Reset all settings?",
    // Read aloud; tells what the dialog wants of the user.
    a11yDescription: "Confirm that you want to clear all stored preferences and disconnect any active meeting.",
    confirm: "Reset all",
    // "Output": of sound. "Subtitle styling": font size and opacity. "Sessions": not meetings, the user is signed out.
    body: "This clears your language, output preferences, subtitle styling, saved meetings and transcripts, and your Orvel and Teams sessions.",
    activeMeetingWarning: "If you're in a meeting right now, it will disconnect.",
  },
} as const;
