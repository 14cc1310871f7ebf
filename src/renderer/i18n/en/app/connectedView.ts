/** The header of a running meeting. */
export const connectedView = {
  // A button that opens the small window with subtitles that stays over all others.
  openFloatingWindow: "Subtitles overlay",
  // In the place of a meeting's title.
  untitledMeeting: "Untitled meeting",
  // Short, on a badge.
  platformZoom: "Zoom",
  platformTeams: "Teams",
  platformMeet: "Meet",
} as const;
