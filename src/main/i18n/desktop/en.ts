export const en = {
  tray: {
    quit: "Quit Orvel Diduv",
    showWindow: "Show Orvel Diduv",
    signInWithOrvel: "Sign in with Orvel",
    connect: "Connect to meeting...",
    disconnect: "Disconnect",
    pauseTranslation: "Pause translation",
    resumeTranslation: "Resume translation",
    becomeHost: "Become translation manager",
    isHost: "You're the translation manager",
    header: "Orvel Diduv — {{status}}",
    language: "Language: {{language}}",
    diduvOn: "Diduv: On",
    diduvOff: "Diduv: Off",
    status: {
      connecting: "Connecting...",
      disconnected: "Disconnected",
      waitingForAccessCode: "Waiting for access code",
      paused: "Paused",
      waitingForBot: "Waiting for bot...",
      connected: "Connected",
      connectedNoHost: "Connected (no host)",
      botUnavailable: "Bot unavailable",
      ended: "Ended",
    },
    teams: {
      loggedIn: "Logged into Teams",
      disconnect: "Disconnect from Teams",
      loginPending: "Logging into Teams...",
      login: "Log in with Teams",
    },
    update: {
      download: "Download update v{{version}}",
      skip: "Skip this update",
      downloading: "Downloading update ({{percent}}%)",
      restart: "Restart to install update v{{version}}",
      installing: "Installing update v{{version}}… app will restart",
      retry: "Update failed — retry",
    },
    help: {
      menu: "Help",
      welcomeScreen: "Welcome Screen",
      checkForUpdates: "Check for updates…",
      privacyPolicy: "Privacy Policy…",
      openLogFile: "Open Log File",
      showLogsMacos: "Show Logs in Finder",
      showLogsOther: "Show Logs in Explorer",
    },
  },
  window: {
    title: "Orvel Diduv",
    trayTooltip: "Orvel Diduv",
    acknowledgements: { title: "Acknowledgements" },
  },
  dialog: {
    permissionRequired: {
      title: "Permission Required",
      message: "Screen & System Audio Recording permission is needed to mute {{platform}} audio.",
      detail:
        'macOS requires this permission for apps that control audio from other applications.\n\nClick "Open Settings" to grant it, then restart the app.',
      openSettings: "Open Settings",
      cancel: "Cancel",
    },
    resetAll: {
      title: "Reset all settings",
      message: "Reset all settings?",
      detail:
        "This deletes the onboarding state, language and output preferences, and your saved meetings and transcripts. It also signs you out of Orvel and Teams. The app will return to a fresh state.",
      detailInMeeting: "You are currently in a meeting; reset will request a disconnect.",
      reset: "Reset",
      cancel: "Cancel",
    },
    resetIncomplete: {
      title: "Reset incomplete",
      message: "Some settings could not be removed from disk.",
      ok: "OK",
    },
  },
};

/** Every other locale has exactly these texts. */
export type DesktopTexts = typeof en;
