import { expect, onTestFinished } from "vitest";
import { startProxy } from "../dev/services/proxy";
import { test } from "./driver";
import { goOnline, signIn, trayItems } from "./driver/online";

test("whoever signs in from the tray stays signed in, also after a restart, until the sign-out", async ({ launch }) => {
  const services = await goOnline();
  const first = launch({ services });
  await (await first.page()).getByRole("button", { name: "Login to Orvel Diduv" }).waitFor();
  await signIn(first);
  await first.desk.quit();
  await first.ended;

  const second = launch({ services, home: first.home });
  const page = await second.page();
  await page.getByRole("button", { name: "Account" }).click();
  await page.getByText("ada.moreau@orvel.example").waitFor();
  expect(await trayItems(second)).toContain("Orvel Diduv — Disconnected");

  await page.getByRole("menuitem", { name: "Sign out" }).click();
  await page.getByRole("button", { name: "Login to Orvel Diduv" }).waitFor();
  expect(await trayItems(second)).toContain("Sign in with Orvel");

  expect(services.violations).toEqual([]);
  const startOfAnyToken = "eyJ";
  expect(second.log().join()).not.toContain(startOfAnyToken);
});

test("an authenticating proxy is asked about once, for the pages and for every service", async ({ launch }) => {
  const services = await goOnline();
  const proxy = await startProxy({ user: "ada", password: "s3:cret", servicesPort: services.port });
  onTestFinished(() => proxy.close());
  const { args, env: trust } = services.launch;
  const throughProxy = { args: [...args, `--proxy-server=127.0.0.1:${proxy.port}`], env: trust };
  const application = launch({ services: { ...services, launch: throughProxy }, env: { VCA_ENV: "dev" } });

  const page = await application.page();
  await page.getByLabel("Username").fill("ada");
  await page.getByLabel("Password").fill("s3:cret");
  await page.getByRole("button", { name: "Sign in", exact: true }).click();
  await signIn(application);

  expect(application.log().filter((line) => line.includes("asking for proxy credentials"))).toHaveLength(1);
  expect(services.requests).toContain("GET /diduv/con/app/supported-languages");
});
