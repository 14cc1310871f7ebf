export const connectingView = {
  waitingForCode: "Waiting for access code",
  waitingForBot: "Waiting for the bot to join the meeting…",
  connecting: "Connecting to the meeting…",
  teamsJoining: "Orvel Diduv is joining your meeting…",
  keepMeetingOpen: "Keep your meeting open.",
  teamsPairing: {
    title: "Connect Orvel Diduv to your {{platform}} meeting",
    step1: "Copy the code",
    step2: "Paste the code into your {{platform}} meeting chat",
    step3: "Return to this app",
    copyCode: "Copy code",
    codeCopied: "Code copied",
  },
} as const;
