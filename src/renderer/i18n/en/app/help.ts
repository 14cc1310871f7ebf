export const help = {
  title: "Help",
  subtitle: "Guides, diagnostics, and app details.",
  diagnostics: "Diagnostics",
  helpCenter: {
    label: "Help Center",
    description: "Browse guides and answers for Orvel Diduv.",
  },
  welcomeScreen: {
    label: "Welcome screen",
    description: "Open the first-run welcome and onboarding flow again.",
  },
  checkForUpdates: {
    label: "Check for updates",
    description: "Manually check whether a new version is available.",
    action: "Check now",
  },
  copyDebugInfo: {
    label: "Copy debug info",
    description: "Copy details of your last meeting for a support ticket.",
    action: "Copy",
    copied: "Copied",
    failed: "Copy failed",
  },
  openLogFile: {
    label: "Open log file",
    description: "Open the current session's log in your default editor.",
  },
  showLogsFolder: {
    label: "Show logs folder",
    description: "Reveal the logs folder on disk for sharing with support.",
    showInFinder: "Show in Finder",
    showInExplorer: "Show in Explorer",
  },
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
