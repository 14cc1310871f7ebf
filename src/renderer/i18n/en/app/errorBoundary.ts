/** In the place of the whole window, when it has failed. */
export const errorBoundary = {
  title: "Something went wrong",
  // A button.
  reload: "Try Again",
} as const;
