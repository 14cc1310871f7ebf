import { spawn } from "node:child_process";
import { once } from "node:events";
import { mkdtempSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { setTimeout as wait } from "node:timers/promises";
import { chromium, type Page } from "playwright-core";
import { removeHome } from "../../tests/driver/application";

/**
 * Takes the README's picture of a running meeting: `npx tsx dev/picture/take.ts`. It runs `npm start` without a display,
 * and does what a newcomer does then.
 */
const PORT = 9333;
const TALK_MS = 45_000;

const home = mkdtempSync(join(tmpdir(), "diduv-picture-"));
const { DISPLAY, WAYLAND_DISPLAY, ...env } = process.env;
const application = spawn("npm", ["start"], {
  cwd: resolve(import.meta.dirname, "../.."),
  env: { ...env, HOME: home, XDG_CONFIG_HOME: home, XDG_DATA_HOME: home, VCA_REMOTE_DEBUG_PORT: `${PORT}` },
  stdio: ["ignore", "ignore", "pipe"],
  detached: true,
});
// It says where its pages can be seen as soon as there are any.
await once(application.stderr, "data");

const browser = await chromium.connectOverCDP(`http://127.0.0.1:${PORT}`);
async function pageAt(part: string): Promise<Page> {
  for (;;) {
    const page = browser
      .contexts()[0]!
      .pages()
      .find((page) => page.url().includes(part));
    if (page) return page;
    await wait(100);
  }
}

const page = await pageAt("index.html");
await page.getByRole("button", { name: "Login to Orvel Diduv" }).click();
await (await pageAt("/authorize")).getByRole("button", { name: "Continue as Ada Moreau" }).click();
await page.getByRole("button", { name: /^Zoom/ }).click();
const translate = page.getByRole("button", { name: "Translate meeting" });
// Whatever the introduction asks.
while (!(await translate.isVisible())) {
  await page.getByRole("button", { name: /^(Continue|Next|No)$/ }).click();
  await wait(300);
}
await translate.click();
await wait(TALK_MS);
await page.screenshot({ path: join(import.meta.dirname, "meeting.png") });

process.kill(-application.pid!, "SIGINT");
await once(application, "exit");
await browser.close();
await removeHome(home);
