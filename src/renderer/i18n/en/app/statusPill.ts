export const statusPill = {
  error: "Error",
  paused: "Live translation paused",
  connected: "Live translation on",
  waitingForCode: "Waiting for access code",
  connecting: "Connecting",
  unavailable: "Live translation unavailable",
  ended: "Live translation ended",
  waitingForPermissions: "Waiting for permissions",
  joiningCall: "Joining the call",
  waitingInLobby: "Waiting in the lobby for admission",
  tooltip: "Orvel meeting bot status",
} as const;
