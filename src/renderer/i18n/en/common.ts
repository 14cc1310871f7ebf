export const common = {
  action: {
    cancel: "Cancel",
    close: "Close",
    open: "Open",
    reset: "Reset",
    retry: "Retry",
    disconnect: "Disconnect",
  },
  verificationBadge: {
    aria: "Participation not verified",
    title: "Your meeting participation isn’t verified",
    bodyCode:
      "We need to verify your participation to unlock voice to voice translation and disconnect you automatically when you leave the meeting. Until then, translations will keep appearing if you leave early.",
    adminNudge:
      "As a Orvel Admin, you can turn on participant verification for your organization <a>in your account settings</a>, so every meeting starts verified from the start.",
    verifyParticipation: "Verify participation",
    verifiedToastTitle: "Meeting participation successfully verified",
    verifiedAria: "Participation verified",
  },
} as const;
