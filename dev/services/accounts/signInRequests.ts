import { z } from "zod";
import type { Person } from "./people";
import type { Claims } from "./tokens";

export const randomText = (bytes: number) =>
  z
    .string()
    .length(Math.ceil((bytes * 4) / 3))
    .regex(/^[\w-]+$/);

/** What sets one sign-in service apart from another. */
export interface SignInRules {
  /** Who asks for the sign-in: "Sign in with …". */
  name: string;
  /** Stands before "/authorize" and "/token". */
  path: string;
  clientId: string;
  scope: string;
  redirect: RegExp;
  /** What the application sends besides, to the page and with every request for tokens. */
  authorizeFields?: Record<string, z.ZodType<string>>;
  tokenFields?: Record<string, z.ZodType<string>>;
  /** What the tokens say of their owner. */
  claims?(person: Person, nonce: string | undefined): { access?: Claims; id?: Claims };
}

export interface AuthorizeRequest {
  redirect_uri: string;
  code_challenge: string;
  state: string;
  nonce?: string;
}
export interface CodeExchange {
  grant_type: "authorization_code";
  code: string;
  code_verifier: string;
  redirect_uri: string;
}
export interface Refresh {
  grant_type: "refresh_token";
  refresh_token: string;
}

export const authorizeRequest = ({ clientId, redirect, scope, authorizeFields }: SignInRules) =>
  z.strictObject({
    client_id: z.literal(clientId),
    response_type: z.literal("code"),
    redirect_uri: z.string().regex(redirect),
    scope: z.literal(scope),
    code_challenge: randomText(32),
    code_challenge_method: z.literal("S256"),
    state: randomText(32),
    ...authorizeFields,
  });

export const tokenRequest = ({ clientId, tokenFields }: SignInRules) =>
  z.discriminatedUnion("grant_type", [
    z.strictObject({
      client_id: z.literal(clientId),
      grant_type: z.literal("authorization_code"),
      code: z.string().min(1),
      code_verifier: z.string().min(43),
      redirect_uri: z.string(),
      ...tokenFields,
    }),
    z.strictObject({
      client_id: z.literal(clientId),
      grant_type: z.literal("refresh_token"),
      refresh_token: z.string().min(1),
      ...tokenFields,
    }),
  ]);
