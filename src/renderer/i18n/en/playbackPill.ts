/** A small window that stays over all others while a meeting is translated. */
export const playbackPill = {
  openApp: "Open Orvel Diduv",
  appName: "Orvel Diduv",
  // A button: connectedView.openFloatingWindow in another place.
  openSubtitles: "Subtitles overlay",
} as const;
