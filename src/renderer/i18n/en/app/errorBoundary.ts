export const errorBoundary = {
  title: "Something went wrong",
  reload: "Try Again",
} as const;
