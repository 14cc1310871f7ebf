export const connectedView = {
  openFloatingWindow: "Subtitles overlay",
  untitledMeeting: "Untitled meeting",
  platformZoom: "Zoom",
  platformTeams: "Teams",
  platformMeet: "Meet",
} as const;
