export const playbackPill = {
  openApp: "Open Orvel Diduv",
  appName: "Orvel Diduv",
  openSubtitles: "Subtitles overlay",
} as const;
