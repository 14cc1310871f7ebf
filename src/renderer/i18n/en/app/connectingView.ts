/** From the click on "Translate meeting" until the translation runs. */
export const connectingView = {
  // A state: the user has yet to enter the code.
  waitingForCode: "Waiting for access code",
  waitingForBot: "Waiting for the bot to join the meeting…",
  connecting: "Connecting to the meeting…",
  teamsJoining: "Orvel Diduv is joining your meeting…",
  // Don't close or leave the meeting in Zoom, Teams or Meet.
  keepMeetingOpen: "Keep your meeting open.",
  // A dialog with a code that the user pastes into the chat, for the bot to read there.
  teamsPairing: {
    // {{platform}} is "Zoom", "Microsoft Teams", "Google Meet" or meetings.platform.unknown, here and in step2.
    title: "Connect Orvel Diduv to your {{platform}} meeting",
    step1: "Copy the code",
    step2: "Paste the code into your {{platform}} meeting chat",
    step3: "Return to this app",
    copyCode: "Copy code",
    // Stands in for "Copy code" for a moment.
    codeCopied: "Code copied",
  },
} as const;
