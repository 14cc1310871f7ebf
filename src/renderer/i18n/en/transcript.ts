/** The small window with subtitles that stays over all others. */
export const transcript = {
  overlay: {
    emptyTranslation: "No translation yet",
    emptyTranscription: "No transcript yet",
    scrollToLatestAria: "Scroll to latest",
    // Names the button, read aloud; this window is the transcript overlay.
    closeAria: "Close transcript overlay",
    brandAlt: "Orvel Diduv",
    // The spoken translation, as in sidePanel.diduvTranslationOn.
    diduvIndicatorLabel: "Diduv translation",
    // "Playing": it can be heard. "The call": the meeting.
    diduvIndicatorTooltip: "Shows when voice translation is playing for everyone in the call.",
    // A state.
    pausedLabel: "Translation paused",
    pausedTooltip:
      "The translation manager paused translation. Earlier messages stay readable; resume translation to get new ones.",
    openMainWindow: "Open main window",
  },
  settings: {
    buttonAria: "Subtitle settings",
    fontSize: "Font size",
    // At 100 % nothing behind the window can be seen: opacity, not transparency.
    opacity: "Opacity",
    // A button.
    reset: "Reset to defaults",
  },
} as const;
