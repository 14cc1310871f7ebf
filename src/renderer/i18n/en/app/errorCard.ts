/** Why a meeting is not, or no longer, translated, and what the user can do. Every sentence counts. */
export const errorCard = {
  // Buttons.
  backToStart: "Back to start",
  tryAgain: "Try again",
  screenPermission: {
    // The permission that permissions.screenRecording names. The user has yet to grant it.
    title: "Screen recording permission required",
    hint: "macOS needs permission to control the meeting app’s audio. Open System Settings, grant it to Orvel Diduv, and restart the app.",
  },
  // Only who is signed in can bring the translation into a meeting: sign in, so that it can come.
  signInRequired: {
    title: "Sign in to invite Orvel Diduv",
    hint: "Orvel Diduv isn’t in this meeting yet, and only signed-in users can invite it. Sign in to your Orvel account and try again, or join a meeting where translation is already running.",
  },
  // Zoom, Teams and Google Meet are all meant; the last runs in a browser.
  muteFailed: {
    title: "We couldn’t mute the meeting app",
    hint: "Make sure Zoom, Teams, or the browser running your Google Meet call is open and not minimized, then try again.",
  },
  invalidLink: {
    // The link of the invitation that the user has pasted.
    title: "This meeting link is not supported",
    hint: "Check that you pasted the full Zoom, Microsoft Teams, or Meet invite link. If this is a custom Zoom domain, Orvel Diduv may not support it yet.",
  },
  network: {
    title: "We couldn’t reach the Orvel service",
    hint: "Check your internet connection. If you’re on a corporate network, your firewall may be blocking the connection.",
  },
  verification: {
    title: "Verification failed",
    hint: "The code didn’t match. Rejoin the meeting and try again with a fresh code.",
  },
  botUnavailable: {
    title: "Orvel Diduv’s bot couldn’t join",
    hint: "The translation bot was unable to enter the meeting. This is usually temporary — give it a moment and try again.",
  },
  notHost: {
    // The "meeting manager" is the manager of the translation, by the name of sidePanel.translationManager; not whoever
    // leads the meeting, who is often the reader.
    title: "You’re not the meeting manager",
    // Somebody else has started the translation, not the meeting. Names sidePanel.requestRole and
    // sidePanel.groupTranslationControls as those texts have them.
    hint: "Only the meeting manager can start Orvel Diduv translation. If someone else already started it, ask them to hand over, or use “Claim role” under Translation controls. If this meeting was previously started under a different Orvel login or access key, that login keeps control; start a fresh meeting to switch.",
  },
  generic: {
    title: "Something didn’t go as expected",
    hint: "We hit an unexpected problem. Try again, or open the log file to share details with support.",
  },
  conferenceGone: {
    // Nobody has spoken for a while.
    inactivity: {
      title: "Translation ended due to inactivity",
      hint: "The translation session was idle for a while, so Orvel Diduv closed it. Go back to start and connect again when you need it.",
    },
    ended: {
      title: "Translation ended",
      hint: "The translation session for this meeting has ended. Go back to start and connect again when you need it.",
    },
  },
  // Below the title of botUnavailable. The host is the person who leads the meeting in Zoom, Teams or Meet; the bot is a
  // participant that the application sends there.
  botLeave: {
    meetingLinkFaulty: {
      hint: "The meeting link is no longer valid. Go back to translate a new meeting using a valid link.",
    },
    meetingFull: {
      hint: "Live translation couldn’t start. The meeting has reached its participant limit, preventing the Diduv bot from joining.",
    },
    // The bot has waited at the door, and nobody has let it in.
    waitingRoomOrHostInactive: {
      hint: "Live translation couldn’t start. Make sure the meeting host admits the Diduv bot to the meeting when you try again.",
    },
    meetingNotStarted: {
      hint: "The meeting hasn’t started yet. Once it does, you’ll be able to start the live translation.",
    },
    // Somebody in the meeting has removed it.
    botKicked: {
      hint: "The Diduv bot was removed from the meeting and live translation stopped.",
    },
    breakoutRoomUnsupported: {
      hint: "Live translation stopped because the Diduv bot is not supported in meetings with breakout rooms.",
    },
    // The longest time that one meeting may be translated.
    sessionLimitReached: {
      hint: "Live translation stopped because the Diduv bot reached its maximum session duration.",
    },
    // The bot has to record in order to translate; the meeting platform asks for that.
    recordingPermissionDenied: {
      hint: "Translation can’t start because the meeting did not grant recording permission. Ask the meeting host to allow recording for the Diduv bot.",
    },
    inactivity: {
      hint: "Live translation stopped automatically due to inactivity",
    },
    technical: {
      hint: "Translation couldn’t start due to a technical issue. Please try again.",
    },
    unrecoverable: {
      hint: "Live translation is currently unavailable due to a technical issue. Please try again later.",
    },
    // A test that only people pass.
    humanVerification: {
      hint: "Live translation cannot start. The meeting settings require participants to complete CAPTCHA verification, preventing the Diduv bot from joining.",
    },
    loginRequired: {
      hint: "Live translation cannot start. The meeting settings require participants to log in using an email, which prevents the Diduv Bot from joining.",
    },
    settingsBlock: {
      hint: "Live translation cannot start. The meeting settings block the Diduv bot from joining.",
    },
    // The host's organization, not the user's own; the organizer of the meeting can let others in.
    companySettings: {
      hint: "The meeting host’s organization restricts who can join this meeting, preventing the Diduv bot from joining. Ask the meeting organizer to allow external participants.",
    },
    // The link holds the password.
    meetingPasswordIncorrect: {
      hint: "Live translation cannot start because the meeting password may have changed. Please ask the meeting host for an updated meeting link.",
    },
    // Participants have to enrol for this meeting beforehand.
    zoomRegistrationRequired: {
      hint: "Live translation cannot start. The meeting settings require participants to register, preventing the Diduv bot from joining.",
    },
    meetingLocked: {
      hint: "Live translation cannot start because the Zoom meeting is locked, preventing the Diduv bot from joining.",
    },
    // The meeting has to let people in who use Zoom in a browser, as the bot does.
    webJoinRequired: {
      hint: "Live translation cannot start. The meeting settings must allow participants to join from the Zoom Web App.",
    },
  },
} as const;
