import { ENVIRONMENTS } from "../../src/common/environments";
import { serviceSettings } from "../../src/common/serviceSettings";
import { escapeHtml, html, page } from "./page";

const { helpCenter, privacyPolicy } = serviceSettings;
const addresses = [...Object.values(ENVIRONMENTS).map(({ WEB_APP_URL }) => WEB_APP_URL), helpCenter, privacyPolicy];
const hosts = addresses.map((address) => new URL(address).host);

/** The maker's web application and other pages for the user, to which the application sends the browser: a page that says what would stand there. */
export function webAppPage({ url }: Request): Response | undefined {
  const { host, pathname } = new URL(url);
  if (!hosts.includes(host)) return undefined;
  return html(
    page(
      "Orvel on the web",
      `<p>The application opened this page on the web:</p>
      <code>${escapeHtml(host + pathname)}</code>
      <footer>This machine plays Orvel's services, but not its web pages.</footer>`,
    ),
  );
}
