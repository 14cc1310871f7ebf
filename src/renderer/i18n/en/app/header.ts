export const header = {
  betaAppBadge: "Beta",
  betaAppBadgeTooltip: "This app receives beta updates.",
} as const;
