import type { Page } from "playwright-core";
import { expect, onTestFinished } from "vitest";
import { startProxy } from "../dev/services/proxy";
import { test } from "./driver";
import { goOnline, signIn } from "./driver/online";

/** The online services, and the switch that leads there through a proxy. */
async function goOnlineThroughProxy() {
  const services = await goOnline();
  const proxy = await startProxy({ user: "ada", password: "secret", servicesPort: services.port });
  onTestFinished(() => proxy.close());
  return { services, switches: [`--proxy-server=127.0.0.1:${proxy.port}`] };
}

/** Calls a service from the page itself. */
const reached = (page: Page) =>
  page.evaluate("fetch('https://web-dev.orvel.example/', { mode: 'no-cors' }).then(() => 'reached')");

async function asked(page: Page): Promise<string> {
  await expect.poll(() => page.evaluate("desktopAPI.getProxyAuthRequest()")).toMatchObject({ retry: false });
  return "asked";
}

test.for([
  ["a keyring", "reached", {}],
  ["no keyring", "asked", { keyring: undefined }],
] as const)("a proxy's password serves pages and services; with %s the next run is %s", async (row, { launch }) => {
  const [, nextRun, machine] = row;
  const options = { ...(await goOnlineThroughProxy()), ...machine };
  const application = launch(options);
  const page = await application.page();
  await asked(page);
  const answer = reached(page);
  await page.evaluate("desktopAPI.respondProxyAuth({ username: 'ada', password: 'secret' })");
  expect(await answer).toBe("reached");
  await application.kill();

  const later = await launch({ ...options, home: application.home }).page();
  expect(await Promise.race([reached(later), asked(later)])).toBe(nextRun);
});

test("the user is asked for the proxy's password once, and can then sign in", async ({ launch }) => {
  const application = launch(await goOnlineThroughProxy());
  const page = await application.page();
  await page.getByLabel("Username").fill("ada");
  await page.getByLabel("Password").fill("secret");
  await page.getByRole("button", { name: "Sign in", exact: true }).click();
  // The browser would open the account's page before the proxy knows the password, and show its refusal.
  expect(await reached(page)).toBe("reached");
  await signIn(application);
  expect(application.log().filter((line) => line.includes("asking for proxy credentials"))).toHaveLength(1);
});
