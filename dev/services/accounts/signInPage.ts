import type { Person } from "./people";

const style = `
  :root { color-scheme: light dark; --ink: #1d1a33; --soft: #625d7c; --line: #e2dff0; --card: #fff; --accent: #4f3fb0;
    --hover: #f6f4ff; --page: radial-gradient(60rem 40rem at 15% 0%, #e4defd, transparent), #f4f2fb; }
  @media (prefers-color-scheme: dark) { :root { --ink: #f3f1ff; --soft: #aca6c8; --line: #3b3558; --card: #211d35;
    --accent: #b3a6ff; --hover: #2c2746; --page: radial-gradient(60rem 40rem at 15% 0%, #34295f, transparent), #15122a; } }
  * { box-sizing: border-box; }
  body { margin: 0; min-height: 100vh; display: grid; place-items: center; padding: 24px; background: var(--page);
    color: var(--ink); font: 16px/1.5 Inter, system-ui, -apple-system, "Segoe UI", Roboto, sans-serif; }
  main { width: 100%; max-width: 470px; padding: 40px 32px 28px; background: var(--card); border: 1px solid var(--line);
    border-radius: 20px; box-shadow: 0 24px 60px -24px rgb(45 32 110 / .35); }
  .mark { display: block; width: 48px; height: 48px; color: var(--accent); }
  h1 { margin: 20px 0 4px; font-size: 24px; line-height: 1.25; letter-spacing: -.01em; }
  p { margin: 0; color: var(--soft); }
  form { margin-top: 24px; display: grid; gap: 12px; }
  button, .button { font: inherit; color: inherit; cursor: pointer; border-radius: 12px; transition: background .15s, border-color .15s; }
  :focus-visible { outline: 3px solid color-mix(in srgb, var(--accent) 55%, transparent); outline-offset: 2px; }
  .person { display: grid; grid-template-columns: 44px 1fr; column-gap: 14px; align-items: center; width: 100%; padding: 12px 14px;
    text-align: left; background: none; border: 1px solid var(--line); }
  .person:hover { background: var(--hover); border-color: var(--accent); }
  .face { grid-row: span 2; display: grid; place-items: center; width: 44px; height: 44px; border-radius: 50%; font-weight: 600;
    color: #fff; background: linear-gradient(135deg, #6b57d8, #3d3182); }
  .person:nth-of-type(2n) .face { background: linear-gradient(135deg, #14946c, #004730); }
  .person strong { font-weight: 600; }
  .person small { font-size: 14px; color: var(--soft); overflow: hidden; text-overflow: ellipsis; }
  .cancel { justify-self: center; padding: 8px 16px; border: 0; background: none; color: var(--soft); }
  .cancel:hover { color: var(--ink); background: var(--hover); }
  .button { display: block; margin-top: 24px; padding: 12px; text-align: center; text-decoration: none; font-weight: 600;
    color: var(--card); background: var(--accent); }
  footer { margin-top: 20px; padding-top: 16px; border-top: 1px solid var(--line); font-size: 13px; color: var(--soft); }
  code { display: block; margin-top: 16px; white-space: pre-wrap; font-size: 13px; }
`;

const mark = `<svg class="mark" viewBox="0 0 48 48" fill="none" aria-hidden="true">
  <path d="M8 6h20a6 6 0 0 1 6 6v10a6 6 0 0 1-6 6H16l-8 7v-7a6 6 0 0 1-6-6V12a6 6 0 0 1 6-6Z" fill="currentColor"/>
  <path d="M38 16h2a6 6 0 0 1 6 6v10a6 6 0 0 1-6 6v6l-7-6H22a6 6 0 0 1-5.600-4" stroke="currentColor" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`;

/** "Continue as …" for everybody who has an account here. The form goes back to the address that brought the browser. */
export const signInPage = (people: readonly Person[]) =>
  page(
    "Sign in with Orvel",
    `<p>Choose the account to use with Orvel Diduv.</p>
    <form method="post">
      ${people.map(personButton).join("\n")}
      <button class="cancel" name="account" value="">Cancel</button>
    </form>
    <footer>This sign-in page runs on your own machine. The accounts are made up and need no password.</footer>`,
  );

/** For a sign-in that ends with a link into the application. */
export const returnPage = (address: string) =>
  page(
    "Back to Orvel Diduv",
    `<p>The application takes over from here. You can close this page.</p>
    <a class="button" href="${escapeHtml(address)}">Open Orvel Diduv</a>
    <script>location.href = document.querySelector("a").href;</script>`,
  );

export const errorPage = (problem: string) =>
  page(
    "This sign-in link doesn't work",
    `<p>The application asked for something else than it should.</p>
    <code>${escapeHtml(problem)}</code>`,
  );

const personButton = ({ accountId, name, email, organization }: Person) =>
  `<button class="person" name="account" value="${accountId}" aria-label="Continue as ${escapeHtml(name)}">
    <span class="face" aria-hidden="true">${escapeHtml(initials(name))}</span>
    <strong>Continue as ${escapeHtml(name)}</strong>
    <small>${escapeHtml(organization ? `${email} · ${organization.name}` : email)}</small>
  </button>`;

const page = (title: string, body: string) => `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${escapeHtml(title)}</title>
    <link rel="icon" href="data:,">
    <style>${style}</style>
  </head>
  <body>
    <main>
      ${mark}
      <h1>${escapeHtml(title)}</h1>
      ${body}
    </main>
  </body>
</html>`;

const initials = (name: string) => name.replace(/(\S)\S*\s*/g, "$1").slice(0, 2);

const escapeHtml = (text: string) => text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);
