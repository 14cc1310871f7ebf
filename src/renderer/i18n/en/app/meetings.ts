/** The list of past meetings below the join form. */
export const meetings = {
  // The heading, with the count beside it. Every meeting in the list was translated.
  pastMeetings: "Past meetings",
  count_one: "{{count}} meeting",
  count_other: "{{count}} meetings",
  // A mark on a meeting that ended with an error.
  error: "Error",
  // Buttons, read aloud: "open" is what pressing does. {{descriptor}} is one of the two descriptors below.
  // If your language would have to bend it, put it after a colon: "Open transcript: …".
  openTranscriptAria: "Open transcript of {{descriptor}}",
  deleteAria: "Delete {{descriptor}}",
  // Parts of the sentences above. {{date}} is a text of "date" below, filled in, in mid-sentence: "Yesterday, 14:05".
  // {{platform}} is "Zoom", "Microsoft Teams", "Google Meet".
  descriptorTitled: '"{{title}}", a {{platform}} meeting from {{date}}',
  descriptorUntitled: "the {{platform}} meeting from {{date}}",
  platform: {
    zoom: "Zoom",
    teams: "Microsoft Teams",
    meet: "Google Meet",
    // Fills {{platform}} where the platform is unknown: "Connect … to your online meeting".
    unknown: "online",
  },
  language: {
    // In the place of a target language, when nothing was translated.
    original: "Original audio",
  },
  // How long a meeting took. No room for whole words.
  duration: {
    lessThanMinute: "Less than a minute",
    minutes_one: "{{count}} min",
    minutes_other: "{{count}} min",
    hours_one: "{{count}} h",
    hours_other: "{{count}} h",
    hoursMinutes: "{{hours}} h {{minutes}} min",
  },
  date: {
    today: "Today, {{time}}",
    yesterday: "Yesterday, {{time}}",
    // {{weekday}} is the whole name, such as "Monday".
    weekday: "{{weekday}}, {{time}}",
    // {{date}} is day, month and year as the language writes them.
    full: "{{date}}, {{time}}",
  },
  joinAgain: "Join meeting again",
  joinAgainBlocked: "Leave the current meeting before joining another.",
  delete: "Delete",
  // Names the "…" button of a row, which opens a menu.
  rowActionsAria: "More actions for {{descriptor}}",
  empty: {
    hint: "Your translated meeting transcripts will appear here.",
  },
} as const;
