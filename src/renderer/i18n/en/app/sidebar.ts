export const sidebar = {
  // Names the sidebar for a screen reader.
  navAria: "Navigation",
  logoAlt: "Orvel Diduv",
  // The place where meetings are joined and read. settings.subtitle names it.
  home: "Online meeting",
  settings: "Settings",
  help: "Help",
  expand: "Expand sidebar",
  collapse: "Collapse sidebar",
} as const;
