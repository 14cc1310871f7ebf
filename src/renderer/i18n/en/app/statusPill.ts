/** How it is going, in a few words in the header. All of these are states, none a command. */
export const statusPill = {
  error: "Error",
  paused: "Live translation paused",
  // The translation is running.
  connected: "Live translation on",
  waitingForCode: "Waiting for access code",
  connecting: "Connecting",
  unavailable: "Live translation unavailable",
  ended: "Live translation ended",
  // The meeting has yet to let the bot listen.
  waitingForPermissions: "Waiting for permissions",
  // The bot does, not the user; so in the next line, where it waits for somebody to let it in.
  joiningCall: "Joining the call",
  waitingInLobby: "Waiting in the lobby for admission",
  // What the pill shows: how the bot of Orvel in the meeting is doing.
  tooltip: "Orvel meeting bot status",
} as const;
