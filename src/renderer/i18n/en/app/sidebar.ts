export const sidebar = {
  navAria: "Navigation",
  logoAlt: "Orvel Diduv",
  home: "Online meeting",
  settings: "Settings",
  help: "Help",
  expand: "Expand sidebar",
  collapse: "Collapse sidebar",
} as const;
