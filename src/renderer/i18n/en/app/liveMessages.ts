/** The messages of a running meeting: what was said, translated. */
export const liveMessages = {
  // Read aloud. {{name}} is the person who spoke.
  messageAria: "Message from {{name}}",
  // A button that scrolls down to the latest message.
  latest: "Latest",
  // No meeting yet: waits for its first sign of life.
  loading: "Waiting for the meeting to start…",
  empty: {
    // Waits for somebody to speak. Nothing is being recorded.
    title: "Listening…",
    hint: "Translated text from the meeting will show up here as soon as someone speaks.",
  },
  paused: {
    title: "This meeting's translations have been paused",
    hint: "Nothing is being translated or transcribed while paused. The translation manager can resume translations at any time.",
  },
  // Read aloud before a message that the application itself adds, such as "Live translation paused …".
  notice: "Translation notice",
  messageAriaOwn: "Message from {{name}} (You)",
  // Follows the user's own name, after a space.
  ownSuffix: "(You)",
} as const;
