export const transcript = {
  overlay: {
    emptyTranslation: "No translation yet",
    emptyTranscription: "No transcript yet",
    scrollToLatestAria: "Scroll to latest",
    closeAria: "Close transcript overlay",
    brandAlt: "Orvel Diduv",
    diduvIndicatorLabel: "Diduv translation",
    diduvIndicatorTooltip: "Shows when voice translation is playing for everyone in the call.",
    pausedLabel: "Translation paused",
    pausedTooltip:
      "The translation manager paused translation. Earlier messages stay readable; resume translation to get new ones.",
    openMainWindow: "Open main window",
  },
  settings: {
    buttonAria: "Subtitle settings",
    fontSize: "Font size",
    opacity: "Opacity",
    reset: "Reset to defaults",
  },
} as const;
