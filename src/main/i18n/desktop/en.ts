export const en = {
  // The menu of the icon in the system's tray, and the icon's other texts.
  tray: {
    quit: "Quit Orvel Diduv",
    showWindow: "Show Orvel Diduv",
    signInWithOrvel: "Sign in with Orvel",
    // Opens the window; the user then chooses the meeting.
    connect: "Connect to meeting...",
    // Ends the translation of the meeting; the meeting goes on.
    disconnect: "Disconnect",
    pauseTranslation: "Pause translation",
    resumeTranslation: "Resume translation",
    // The translation manager is a person in the meeting: here the user, as in the next text.
    becomeHost: "Become translation manager",
    isHost: "You're the translation manager",
    // The first line of the menu. {{status}} is one of the texts of "status".
    header: "Orvel Diduv — {{status}}",
    // {{language}} is the one translated into. Opens the list of languages.
    language: "Language: {{language}}",
    // The spoken translation, called as in the window (sidePanel.diduvTranslationOn). A state; a click changes it.
    diduvOn: "Diduv: On",
    diduvOff: "Diduv: Off",
    // All of these are states. Say them as the window's own status does (statusPill).
    status: {
      connecting: "Connecting...",
      disconnected: "Disconnected",
      // The user has yet to enter it.
      waitingForAccessCode: "Waiting for access code",
      paused: "Paused",
      waitingForBot: "Waiting for bot...",
      // To a meeting.
      connected: "Connected",
      // Nobody is the translation manager.
      connectedNoHost: "Connected (no host)",
      // The participant that the application sends into the meeting couldn't join.
      botUnavailable: "Bot unavailable",
      // The translation of the meeting.
      ended: "Ended",
    },
    teams: {
      // A state. "Teams" is Microsoft Teams.
      loggedIn: "Logged into Teams",
      // A command: sign out.
      disconnect: "Disconnect from Teams",
      loginPending: "Logging into Teams...",
      login: "Log in with Teams",
    },
    update: {
      download: "Download update v{{version}}",
      // Not offered again; the next version will be.
      skip: "Skip this update",
      downloading: "Downloading update ({{percent}}%)",
      restart: "Restart to install update v{{version}}",
      // The application will restart by itself.
      installing: "Installing update v{{version}}… app will restart",
      // A click tries again.
      retry: "Update failed — retry",
    },
    // The texts of the help page in the window, in fewer words.
    help: {
      menu: "Help",
      welcomeScreen: "Welcome Screen",
      checkForUpdates: "Check for updates…",
      privacyPolicy: "Privacy Policy…",
      openLogFile: "Open Log File",
      // The macOS and Windows file managers, by the systems' own names in your language.
      showLogsMacos: "Show Logs in Finder",
      showLogsOther: "Show Logs in Explorer",
    },
  },
  window: {
    title: "Orvel Diduv",
    trayTooltip: "Orvel Diduv",
    // Of the open source software that is used: its licences. Named like the row that opens it, help.licenseInformation.
    acknowledgements: { title: "Acknowledgements" },
  },
  // The system's own message boxes.
  dialog: {
    permissionRequired: {
      title: "Permission Required",
      // Names the window's permissions.screenRecording.label. {{platform}} is "Zoom", "Microsoft Teams" or "Google Meet".
      message: "Screen & System Audio Recording permission is needed to mute {{platform}} audio.",
      // Names "openSettings" below as that text has it, in your language's quotation marks.
      detail:
        'macOS requires this permission for apps that control audio from other applications.\n\nClick "Open Settings" to grant it, then restart the app.',
      openSettings: "Open Settings",
      cancel: "Cancel",
    },
    resetAll: {
      // The same question as settings.resetDialog in the window.
      title: "Reset all settings",
      message: "Reset all settings?",
      // "Onboarding state": that the introduction has been seen. "Output": of sound. The application
      // will be as it was when it was new.
      detail:
        "This deletes the onboarding state, language and output preferences, and your saved meetings and transcripts. It also signs you out of Orvel and Teams. The app will return to a fresh state.",
      // A paragraph of its own below "detail". "Disconnect": the translation ends; the call itself goes on,
      // with the user in it.
      detailInMeeting: "You are currently in a meeting; reset will request a disconnect.",
      reset: "Reset",
      cancel: "Cancel",
    },
    resetIncomplete: {
      title: "Reset incomplete",
      // Followed by a list of errors.
      message: "Some settings could not be removed from disk.",
      // Closes the other reports, too.
      ok: "OK",
    },
  },
};

/** Every other locale has exactly these texts. */
export type DesktopTexts = typeof en;
