export const liveMessages = {
  messageAria: "Message from {{name}}",
  latest: "Latest",
  loading: "Waiting for the meeting to start…",
  empty: {
    title: "Listening…",
    hint: "Translated text from the meeting will show up here as soon as someone speaks.",
  },
  paused: {
    title: "This meeting's translations have been paused",
    hint: "Nothing is being translated or transcribed while paused. The translation manager can resume translations at any time.",
  },
  notice: "Translation notice",
  messageAriaOwn: "Message from {{name}} (You)",
  ownSuffix: "(You)",
} as const;
