import { ENVIRONMENTS } from "../../src/common/environments";
import { escapeHtml, html, page } from "./page";

const hosts = Object.values(ENVIRONMENTS).map(({ WEB_APP_URL }) => new URL(WEB_APP_URL).host);

/** The maker's web application, to which the application sends the browser: a page that says what would stand there. */
export function webAppPage({ url }: Request): Response | undefined {
  const { host, pathname } = new URL(url);
  if (!hosts.includes(host)) return undefined;
  return html(
    page(
      "Orvel on the web",
      `<p>The application opened this page of the web application:</p>
      <code>${escapeHtml(pathname)}</code>
      <footer>This machine plays Orvel's services, but not its web application.</footer>`,
    ),
  );
}
