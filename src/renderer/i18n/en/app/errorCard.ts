export const errorCard = {
  backToStart: "Back to start",
  tryAgain: "Try again",
  screenPermission: {
    title: "Screen recording permission required",
    hint: "macOS needs permission to control the meeting app’s audio. Open System Settings, grant it to Orvel Diduv, and restart the app.",
  },
  signInRequired: {
    title: "Sign in to invite Orvel Diduv",
    hint: "Orvel Diduv isn’t in this meeting yet, and only signed-in users can invite it. Sign in to your Orvel account and try again, or join a meeting where translation is already running.",
  },
  muteFailed: {
    title: "We couldn’t mute the meeting app",
    hint: "Make sure Zoom, Teams, or the browser running your Google Meet call is open and not minimized, then try again.",
  },
  invalidLink: {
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
    title: "You’re not the meeting manager",
    hint: "Only the meeting manager can start Orvel Diduv translation. If someone else already started it, ask them to hand over, or use “Claim role” under Translation controls. If this meeting was previously started under a different Orvel login or access key, that login keeps control; start a fresh meeting to switch.",
  },
  generic: {
    title: "Something didn’t go as expected",
    hint: "We hit an unexpected problem. Try again, or open the log file to share details with support.",
  },
  conferenceGone: {
    inactivity: {
      title: "Translation ended due to inactivity",
      hint: "The translation session was idle for a while, so Orvel Diduv closed it. Go back to start and connect again when you need it.",
    },
    ended: {
      title: "Translation ended",
      hint: "The translation session for this meeting has ended. Go back to start and connect again when you need it.",
    },
  },
  botLeave: {
    meetingLinkFaulty: {
      hint: "The meeting link is no longer valid. Go back to translate a new meeting using a valid link.",
    },
    meetingFull: {
      hint: "Live translation couldn’t start. The meeting has reached its participant limit, preventing the Diduv bot from joining.",
    },
    waitingRoomOrHostInactive: {
      hint: "Live translation couldn’t start. Make sure the meeting host admits the Diduv bot to the meeting when you try again.",
    },
    meetingNotStarted: {
      hint: "The meeting hasn’t started yet. Once it does, you’ll be able to start the live translation.",
    },
    botKicked: {
      hint: "The Diduv bot was removed from the meeting and live translation stopped.",
    },
    breakoutRoomUnsupported: {
      hint: "Live translation stopped because the Diduv bot is not supported in meetings with breakout rooms.",
    },
    sessionLimitReached: {
      hint: "Live translation stopped because the Diduv bot reached its maximum session duration.",
    },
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
    humanVerification: {
      hint: "Live translation cannot start. The meeting settings require participants to complete CAPTCHA verification, preventing the Diduv bot from joining.",
    },
    loginRequired: {
      hint: "Live translation cannot start. The meeting settings require participants to log in using an email, which prevents the Diduv Bot from joining.",
    },
    settingsBlock: {
      hint: "Live translation cannot start. The meeting settings block the Diduv bot from joining.",
    },
    companySettings: {
      hint: "The meeting host’s organization restricts who can join this meeting, preventing the Diduv bot from joining. Ask the meeting organizer to allow external participants.",
    },
    meetingPasswordIncorrect: {
      hint: "Live translation cannot start because the meeting password may have changed. Please ask the meeting host for an updated meeting link.",
    },
    zoomRegistrationRequired: {
      hint: "Live translation cannot start. The meeting settings require participants to register, preventing the Diduv bot from joining.",
    },
    meetingLocked: {
      hint: "Live translation cannot start because the Zoom meeting is locked, preventing the Diduv bot from joining.",
    },
    webJoinRequired: {
      hint: "Live translation cannot start. The meeting settings must allow participants to join from the Zoom Web App.",
    },
  },
} as const;
