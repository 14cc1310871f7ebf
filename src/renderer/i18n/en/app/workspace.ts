export const workspace = {
  aria: "Workspace",
} as const;
