export const notices = {
  translationPaused: "Live translation paused by the translation manager",
  botRemoved:
    "The Orvel bot was removed. Only the translation manager can undo this and resume translations in the settings.",
  translationResumed: "Live translation resumed by the translation manager",
  translationManagerChanged: "{{name}} is the translation manager with control over general translation settings.",
} as const;
