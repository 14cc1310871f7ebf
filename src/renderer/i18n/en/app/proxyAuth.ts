/** The network's proxy server asks for a user name and password. */
export const proxyAuth = {
  title: "Proxy sign-in required",
  // {{proxy}} is an address: "proxy.example:3128".
  description: "Your network proxy ({{proxy}}) needs a username and password before Orvel Diduv can connect.",
  rejected: "The proxy ({{proxy}}) rejected those credentials. Please try again.",
  username: "Username",
  password: "Password",
  signIn: "Sign in",
} as const;
