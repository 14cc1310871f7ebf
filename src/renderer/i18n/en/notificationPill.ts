export const notificationPill = {
  dismiss: "Dismiss",
  teamsAutoDetect: {
    name: "Microsoft Teams meeting",
    prompt: "Translate this meeting?",
    primary: "Translate",
  },
  micActivity: {
    name: "{{app}} meeting",
    prompt: "Translate this meeting?",
    primary: "Translate",
    primaryPasteLink: "Paste link",
  },
} as const;
