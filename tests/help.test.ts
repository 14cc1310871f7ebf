import { expect } from "vitest";
import { test } from "./driver";
import { goOnline, signIn } from "./driver/online";

test("help opens the log, and the licences in one window whose links lead to the browser", async ({ launch }) => {
  const application = launch({ services: await goOnline() });
  const { desk } = application;
  const page = await application.page();
  await signIn(application);
  await page.getByRole("button", { name: "Help" }).click();
  const press = (row: string) => page.locator(".settings-row", { hasText: row }).getByRole("button").click();
  const lastOpened = async () => (await desk.opened()).at(-1);

  await press("Open log file");
  await expect.poll(lastOpened).toMatch(/\.log$/);

  const licences = async () =>
    (await desk.windows()).filter(({ address }) => address.endsWith("/acknowledgements.html"));
  await press("License Information");
  await expect.poll(licences).toHaveLength(1);
  await desk.closeWindow((await licences())[0]!.id);
  await expect.poll(licences).toEqual([]);
  await press("License Information");
  await press("License Information");
  const acknowledgements = await application.page("acknowledgements.html");
  expect(await licences()).toMatchObject([{ title: "Acknowledgements" }]);
  await acknowledgements.locator("summary", { hasText: /^react / }).click();
  await acknowledgements.getByRole("link", { name: "https://react.dev/" }).click();
  await expect.poll(lastOpened).toBe("https://react.dev/");
});
