/** A small window over all others: a meeting was found on this computer. */
export const notificationPill = {
  // A button that closes the question. Not the word for declining a call: the meeting goes on.
  dismiss: "Dismiss",
  teamsAutoDetect: {
    // In the place of a title: "(a) Microsoft Teams meeting".
    name: "Microsoft Teams meeting",
    prompt: "Translate this meeting?",
    // The answer, a command: translate it.
    primary: "Translate",
  },
  micActivity: {
    // {{app}} is the name of a program, such as "Zoom" or "Google Chrome".
    name: "{{app}} meeting",
    prompt: "Translate this meeting?",
    primary: "Translate",
    // The answer where the link is not known.
    primaryPasteLink: "Paste link",
  },
} as const;
