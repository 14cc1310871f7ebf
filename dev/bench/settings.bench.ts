import { mkdtempSync, readFileSync, rmSync } from "node:fs";
import { globalAgent } from "node:https";
import { register } from "node:module";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { languageResources } from "../../src/common/i18n/languages";
import { type Services, startServices } from "../services";
import type { Figure } from "./figure";

const ROUNDS = 400;

/** The milliseconds that a round usually takes. */
function measureRounds(run: (round: number) => void): number {
  const times = Array.from({ length: ROUNDS }, (_, round) => {
    const began = performance.now();
    run(round);
    return performance.now() - began;
  });
  return times.sort((a, b) => a - b)[ROUNDS / 2]!;
}

/** Modules of the main process get the development shell in Electron's place; no browser is started. */
async function prepareShell(services: Services, userData: string): Promise<void> {
  const shell = new URL("../shell/electron.ts", import.meta.url).href;
  const hook = `export const resolve = (name, context, next) =>
    next(name === "electron" ? ${JSON.stringify(shell)} : name, context);`;
  register(`data:text/javascript,${encodeURIComponent(hook)}`);
  const { app } = await import("electron");
  (app as unknown as { prepare(root: string): void }).prepare(join(import.meta.dirname, "../.."));
  app.setPath("userData", userData);
  globalAgent.options.ca = readFileSync(services.certificate);
  for (const argument of services.launch.args) {
    const [name, value] = argument.slice(2).split(/=(.*)/s);
    app.commandLine.appendSwitch(name!, value);
  }
}

/** Signed in and with every language on offer, the menu is at its longest. */
async function signIn(services: Services): Promise<void> {
  const translation = Object.keys(languageResources.en.translation).map((language) => ({ language }));
  const languages = { transcription: translation, translation, translatedSpeech: translation };
  services.answerNext("GET /diduv/con/app/supported-languages", () => Response.json(languages));
  const { refreshSupportedLanguages } = await import("../../src/main/services/supportedLanguages");
  await new Promise<void>((loaded) => refreshSupportedLanguages("dev", () => loaded()));

  const { shell } = await import("electron");
  shell.openExternal = async (address) => void fetch(services.accounts.approve(address));
  const { handleOrvelLogin } = await import("../../src/main/accounts/account");
  await handleOrvelLogin("dev");
}

/** What a click on a setting in the tray costs the main process. */
export default async function measure(): Promise<Figure[]> {
  const userData = mkdtempSync(join(tmpdir(), "diduv-bench-"));
  const services = await startServices();
  await prepareShell(services, userData);
  const { initMainI18n } = await import("../../src/main/i18n/mainText");
  const { createTray, renderTray } = await import("../../src/main/tray/tray");
  const { followAppState } = await import("../../src/main/state/hub");
  const { registerIpcHandlers } = await import("../../src/main/app/ipcHandlers");
  const { handleOrvelLogout } = await import("../../src/main/accounts/account");
  const { applySetting } = await import("../../src/main/settings/registry");
  await initMainI18n("de");
  registerIpcHandlers();
  await signIn(services);
  createTray({ quit() {}, installUpdate() {}, showWelcome() {}, resetAll() {} });
  followAppState([renderTray]);

  const figures = [
    { name: "tray menu built anew", value: measureRounds(renderTray), unit: "ms", budget: 2 },
    {
      name: "setting changed: saved, applied, told",
      value: measureRounds((round) => void applySetting("diduvEnabled", round % 2 === 0)),
      unit: "ms",
    },
  ];
  // Ends the look-ups that would wait for the services.
  handleOrvelLogout();
  await services.close();
  rmSync(userData, { recursive: true });
  return figures;
}
