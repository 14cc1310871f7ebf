export const transcriptView = {
  backAria: "Back to past meetings",
  back: "Back",
  empty: {
    title: "No transcript available",
    hint: "Nothing was kept for this meeting — either no one spoke, or the transcript was removed.",
  },
} as const;
