/** The transcript of a past meeting, and the menu that saves a transcript as a file. */
export const transcriptView = {
  backAria: "Back to past meetings",
  // Not shown at present, like downloadOptions and downloadSubtitle.
  back: "Back",
  empty: {
    title: "No transcript available",
    hint: "Nothing was kept for this meeting — either no one spoke, or the transcript was removed.",
  },
  download: "Download transcript",
  downloadOptions: "Download options",
  downloadSubtitle: "Choose what to include",
  // What the file holds: a content below, " · ", and for a meeting that began before today one of these two.
  todayOnly: "Today only",
  allTranscriptionHistory: "All transcription history",
  // "Transcription" is what was said, in its own language.
  contentBoth: "Transcription and translation",
  contentTranscripts: "Transcription only",
  contentTranslations: "Translation only",
} as const;
