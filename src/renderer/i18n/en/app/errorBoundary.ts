/** In the place of the whole window, when it has failed. */
export const errorBoundary = {
  title: "Something went wrong",
  reload: "Try Again",
} as const;
