export const help = {
  title: "Help",
  subtitle: "Guides, diagnostics, and app details.",
  // Heading over debug info and log files.
  diagnostics: "Diagnostics",
  helpCenter: {
    label: "Help Center",
    description: "Browse guides and answers for Orvel Diduv.",
  },
  // "Onboarding" is the introduction for those who start the application for the first time.
  welcomeScreen: {
    label: "Welcome screen",
    description: "Open the first-run welcome and onboarding flow again.",
  },
  checkForUpdates: {
    label: "Check for updates",
    description: "Manually check whether a new version is available.",
    action: "Check now",
  },
  // Details about a meeting, for the maker's support.
  copyDebugInfo: {
    label: "Copy debug info",
    description: "Copy details of your last meeting for a support ticket.",
    action: "Copy",
    copied: "Copied",
    failed: "Copy failed",
  },
  // "Log": the file in which the application notes what it does. Nothing to do with signing in.
  openLogFile: {
    label: "Open log file",
    description: "Open the current session's log in your default editor.",
  },
  showLogsFolder: {
    label: "Show logs folder",
    // To send them to the support.
    description: "Reveal the logs folder on disk for sharing with support.",
    // The macOS and Windows file managers, by the systems' own names in your language.
    showInFinder: "Show in Finder",
    showInExplorer: "Show in Explorer",
  },
  // Heading over version, privacy policy and licences: about this application.
  about: "About",
  version: {
    label: "Version",
    description: "The version of the Orvel Diduv App you're running.",
  },
  privacyPolicy: {
    label: "Privacy Policy",
    description: "Read how Orvel processes your data when you use Orvel Diduv.",
  },
  licenseInformation: {
    label: "License Information",
    description: "See the open source components Orvel Diduv includes and their licenses.",
  },
} as const;
