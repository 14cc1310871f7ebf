import type { Page } from "playwright-core";
import { expect } from "vitest";
import { startServices } from "../dev/services";
import { startProxy } from "../dev/services/proxy";
import { test } from "./driver";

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
  const services = await startServices();
  const proxy = await startProxy({ user: "ada", password: "secret", servicesPort: services.port });
  const options = { services, switches: [`--proxy-server=127.0.0.1:${proxy.port}`], ...machine };
  const application = launch(options);
  const page = await application.page();
  await asked(page);
  const answer = reached(page);
  await page.evaluate("desktopAPI.respondProxyAuth({ username: 'ada', password: 'secret' })");
  expect(await answer).toBe("reached");
  await application.kill();

  const later = await launch({ ...options, home: application.home }).page();
  expect(await Promise.race([reached(later), asked(later)])).toBe(nextRun);
  await proxy.close();
  await services.close();
});
