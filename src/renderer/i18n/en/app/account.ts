/**
 * Texts for signing in and out, which index.ts gathers into app.
 */
export const account = {
  label: "Account",
  // A button.
  signIn: "Sign in",
  signOut: "Sign out",
} as const;
