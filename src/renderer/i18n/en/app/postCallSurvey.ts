/** Asks after a meeting, now and then, for an opinion on the product. */
export const postCallSurvey = {
  title: "Share your feedback",
  // Closes the question. See notificationPill.dismiss.
  dismissAria: "Dismiss",
  takeSurvey: "Take the survey",
  maybeLater: "Maybe later",
  body: "We'd love your feedback. Please fill out this short survey.",
  duration: "It only takes one minute.",
} as const;
