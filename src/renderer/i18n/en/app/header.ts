export const header = {
  // Marks a version that has yet to prove itself.
  betaAppBadge: "Beta",
  betaAppBadgeTooltip: "This app receives beta updates.",
} as const;
