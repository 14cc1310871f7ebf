export const workspace = {
  // Names the main part of the window for a screen reader.
  aria: "Workspace",
} as const;
