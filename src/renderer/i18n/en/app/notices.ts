/** Lines that the application adds between the messages of a meeting, when something has happened to all. */
export const notices = {
  translationPaused: "Live translation paused by the translation manager",
  botRemoved:
    "The Orvel bot was removed. Only the translation manager can undo this and resume translations in the settings.",
  translationResumed: "Live translation resumed by the translation manager",
  // {{name}} is a person.
  translationManagerChanged: "{{name}} is the translation manager with control over general translation settings.",
} as const;
