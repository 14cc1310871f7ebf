import { onTestFinished } from "vitest";
import { type Services, startServices } from "../../dev/services";
import type { Application } from "./application";

/** The online services, for the length of a test. */
export async function goOnline(): Promise<Services> {
  const services = await startServices();
  onTestFinished(() => services.close());
  return services;
}

/** The texts of the tray's menu, from the top. */
export async function trayItems(application: Application): Promise<string[]> {
  const tray = await application.desk.tray();
  return tray?.menu.map(({ label }) => label).filter(Boolean) ?? [];
}

/** Signs in as Ada, from the tray. */
export async function signIn(application: Application, greeting?: string): Promise<void> {
  await application.desk.pressTrayItem("Sign in with Orvel");
  await continueAsAda(application, greeting);
}

/** Signs in on the account's page, which the application has opened in the browser. At a first start a `greeting` follows. */
export async function continueAsAda(application: Application, greeting?: string): Promise<void> {
  const browser = await application.browserPage("/authorize");
  await browser.getByRole("button", { name: "Continue as Ada Moreau" }).click();
  const page = await application.page();
  await (greeting ? page.getByText(greeting) : page.getByRole("button", { name: "Account" })).waitFor();
}
