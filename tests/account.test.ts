import { expect } from "vitest";
import { test } from "./driver";
import { continueAsAda, goOnline, signIn, trayItems } from "./driver/online";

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
  const login = page.getByRole("button", { name: "Login to Orvel Diduv" });
  await login.waitFor();
  expect(await trayItems(second)).toContain("Sign in with Orvel");

  await login.dblclick();
  await continueAsAda(second);
  expect(services.requests.filter((request) => request === "GET /authorize")).toHaveLength(2);

  expect(services.violations).toEqual([]);
  const startOfAnyToken = "eyJ";
  expect(second.log().join()).not.toContain(startOfAnyToken);
});
