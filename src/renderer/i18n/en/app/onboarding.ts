/** The first start, step by step. */
export const onboarding = {
  stepper: {
    aria: "Setup steps",
    // Names of the steps, side by side in a narrow row: one or two short words.
    step: {
      // Signing in: access to the application.
      betaKey: "Access",
      meetingApp: "Meeting app",
      permissions: "Permissions",
      // Whether the application may report crashes to its maker.
      diagnostics: "Diagnostics",
      etiquette: "Tips",
      diduvStyle: "Your voice",
    },
  },
  logoAlt: "Orvel Diduv",
  betaKey: {
    // Also greets those who have signed out.
    signInTitle: "Welcome to Orvel Diduv",
    signInDescription: "Use your Orvel account to access Orvel Diduv for meetings.",
    // A button.
    signInWithOrvel: "Login to Orvel Diduv",
  },
  meetingApp: {
    continue: "Continue",
    title: "Which meeting app do you use?",
    description: "Choose the platform you'll be translating in. You can change this later.",
    zoomTitle: "Zoom",
    zoomSubtitle: "Detected automatically, or paste a meeting link.",
    teamsTitle: "Microsoft Teams",
    // Who has signed in needs no link to have a Teams meeting translated.
    teamsSubtitle: "Detected automatically. Sign in to skip the meeting link.",
    meetTitle: "Google Meet",
    meetSubtitle: "Detected in your browser, or paste a meeting link.",
    // "Plays" as sound does. A tab of the browser.
    meetBrowserMuteNote: "While the translation plays, Orvel Diduv mutes your whole browser, not only the Meet tab.",
    // This or the next text, then a space and "autoDetect": one message.
    signedInAs: "Signed in as {{email}}.",
    signedIn: "Signed in to Microsoft Teams.",
    // "As usual": in Teams, as they always have.
    autoDetect: "Orvel Diduv will detect your Teams meetings automatically. Just join one as usual.",
    signInIntro: "Sign in with your Microsoft account so Orvel Diduv can detect your Teams meetings automatically.",
    waitingForSignIn: "Waiting for sign-in…",
    signInWithTeams: "Sign in with Teams",
    // A button.
    continueWithoutSignIn: "Continue without signing in",
  },
  permissions: {
    // The application asks the user for access to what macOS protects.
    title: "Give Orvel Diduv access",
    next: "Next",
    allSet: "Every permission Orvel Diduv needs is in place.",
    confirmTitle: "Continue without all permissions?",
    confirmBody:
      "Orvel Diduv needs these permissions to translate a meeting. Without them it cannot mute your meeting app, and it cannot find your meeting links, so translation may not work.",
    confirmContinue: "Continue anyway",
    continue: "Continue",
  },
  // Four tips for meetings with a translation.
  etiquette: {
    title: "Before your first meeting",
    continue: "Continue",
    next: "Next",
    tips: {
      headphones: {
        title: "Use headphones",
        body: "Through speakers, your microphone picks the translation back up and the bot translates it again.",
      },
      // Between the turns of people who speak: let the other one finish, then wait.
      pause: {
        title: "Pause briefly between turns",
        // The indicator is the one that sidePanel.diduvTranslationOn names.
        body: "Translation runs a couple of seconds behind, so wait 1-2 seconds before replying. The voice translation indicator moves while a translation is still speaking.",
      },
      original: {
        title: "You'll hear the original speakers quietly",
        // Someone who speaks the user's own language needs no translation, and is heard at full volume.
        // Names settings.translationAudio.originalVolume.label as that text has it.
        body: "Orvel keeps the original voices low behind the translation. Someone who already speaks your language stays at full volume. The Original audio volume slider in the side panel changes the mix.",
      },
      language: {
        title: "Everyone picks their own language",
        body: "There is no shared meeting language. Speak your usual language and each participant hears the language they chose.",
      },
    },
  },
  diagnostics: {
    // A call for help, over settings.privacy.diagnostics.description and the answers yes and no.
    title: "Help us make things better",
    yes: "Yes",
    no: "No",
  },
  diduvStyle: {
    title: "How others hear you",
    // Names "speakerMatchLabel" as that text has it, like the two explanations below.
    intro:
      "Speaker match makes your translated voice sound like your own voice. When it's on, listeners hear your matched voice in every language that supports it.",
    // For some languages there are only standard voices.
    fallbackExplainerOn: "For languages that don't support speaker match, listeners hear this standard voice instead.",
    fallbackExplainerOff: "Speaker match is off, so all listeners hear this standard voice.",
    // The name of a feature: the translation speaks with a voice like the user's own.
    speakerMatchLabel: "Speaker match",
    fallbackLabel: "Standard voice",
    // Voices, not people.
    female: "Female",
    male: "Male",
    continue: "Continue",
  },
  stepLayout: {
    // A button: to the step before.
    back: "Back",
  },
} as const;
