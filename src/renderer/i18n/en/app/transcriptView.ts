export const transcriptView = {
  backAria: "Back to past meetings",
  back: "Back",
  empty: {
    title: "No transcript available",
    hint: "Nothing was kept for this meeting — either no one spoke, or the transcript was removed.",
  },
  download: "Download transcript",
  downloadOptions: "Download options",
  downloadSubtitle: "Choose what to include",
  todayOnly: "Today only",
  allTranscriptionHistory: "All transcription history",
  contentBoth: "Transcription and translation",
  contentTranscripts: "Transcription only",
  contentTranslations: "Translation only",
} as const;
