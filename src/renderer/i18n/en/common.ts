export const common = {
  // Buttons.
  action: {
    cancel: "Cancel",
    close: "Close",
    open: "Open",
    // Back to the original settings.
    reset: "Reset",
    retry: "Retry",
    // Ends the translation of the meeting; the meeting goes on.
    disconnect: "Disconnect",
  },
  // Whether it is certain that the user takes part in the meeting, which a code in its chat proves.
  verificationBadge: {
    aria: "Participation not verified",
    title: "Your meeting participation isn’t verified",
    // "Voice to voice translation": the spoken one, by the name that it has in sidePanel.diduvTranslationOn.
    // "Leave early": unnoticed by the application. Even then translations keep appearing.
    bodyCode:
      "We need to verify your participation to unlock voice to voice translation and disconnect you automatically when you leave the meeting. Until then, translations will keep appearing if you leave early.",
    // "Admin": who looks after the account of an organization. The words in <a> open a web page.
    adminNudge:
      "As a Orvel Admin, you can turn on participant verification for your organization <a>in your account settings</a>, so every meeting starts verified from the start.",
    // A button: the user's own participation, not that of others.
    verifyParticipation: "Verify participation",
    verifiedToastTitle: "Meeting participation successfully verified",
    verifiedAria: "Participation verified",
  },
} as const;
