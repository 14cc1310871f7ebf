export const onboarding = {
  stepper: {
    aria: "Setup steps",
    step: {
      betaKey: "Access",
      meetingApp: "Meeting app",
      permissions: "Permissions",
      diagnostics: "Diagnostics",
      etiquette: "Tips",
      diduvStyle: "Your voice",
    },
  },
  logoAlt: "Orvel Diduv",
  betaKey: {
    signInTitle: "Welcome to Orvel Diduv",
    signInDescription: "Use your Orvel account to access Orvel Diduv for meetings.",
    signInWithOrvel: "Login to Orvel Diduv",
  },
  meetingApp: {
    continue: "Continue",
    title: "Which meeting app do you use?",
    description: "Choose the platform you'll be translating in. You can change this later.",
    zoomTitle: "Zoom",
    zoomSubtitle: "Detected automatically, or paste a meeting link.",
    teamsTitle: "Microsoft Teams",
    teamsSubtitle: "Detected automatically. Sign in to skip the meeting link.",
    meetTitle: "Google Meet",
    meetSubtitle: "Detected in your browser, or paste a meeting link.",
    meetBrowserMuteNote: "While the translation plays, Orvel Diduv mutes your whole browser, not only the Meet tab.",
    signedInAs: "Signed in as {{email}}.",
    signedIn: "Signed in to Microsoft Teams.",
    autoDetect: "Orvel Diduv will detect your Teams meetings automatically. Just join one as usual.",
    signInIntro: "Sign in with your Microsoft account so Orvel Diduv can detect your Teams meetings automatically.",
    waitingForSignIn: "Waiting for sign-in…",
    signInWithTeams: "Sign in with Teams",
    continueWithoutSignIn: "Continue without signing in",
  },
  permissions: {
    title: "Give Orvel Diduv access",
    next: "Next",
    allSet: "Every permission Orvel Diduv needs is in place.",
    confirmTitle: "Continue without all permissions?",
    confirmBody:
      "Orvel Diduv needs these permissions to translate a meeting. Without them it cannot mute your meeting app, and it cannot find your meeting links, so translation may not work.",
    confirmContinue: "Continue anyway",
    continue: "Continue",
  },
  etiquette: {
    title: "Before your first meeting",
    continue: "Continue",
    next: "Next",
    tips: {
      headphones: {
        title: "Use headphones",
        body: "Through speakers, your microphone picks the translation back up and the bot translates it again.",
      },
      pause: {
        title: "Pause briefly between turns",
        body: "Translation runs a couple of seconds behind, so wait 1-2 seconds before replying. The voice translation indicator moves while a translation is still speaking.",
      },
      original: {
        title: "You'll hear the original speakers quietly",
        body: "Orvel keeps the original voices low behind the translation. Someone who already speaks your language stays at full volume. The Original audio volume slider in the side panel changes the mix.",
      },
      language: {
        title: "Everyone picks their own language",
        body: "There is no shared meeting language. Speak your usual language and each participant hears the language they chose.",
      },
    },
  },
  diagnostics: {
    title: "Help us make things better",
    yes: "Yes",
    no: "No",
  },
  diduvStyle: {
    title: "How others hear you",
    intro:
      "Speaker match makes your translated voice sound like your own voice. When it's on, listeners hear your matched voice in every language that supports it.",
    fallbackExplainerOn: "For languages that don't support speaker match, listeners hear this standard voice instead.",
    fallbackExplainerOff: "Speaker match is off, so all listeners hear this standard voice.",
    speakerMatchLabel: "Speaker match",
    fallbackLabel: "Standard voice",
    female: "Female",
    male: "Male",
    continue: "Continue",
  },
  stepLayout: {
    back: "Back",
  },
} as const;
