export const account = {
  label: "Account",
  signIn: "Sign in",
  signOut: "Sign out",
} as const;
