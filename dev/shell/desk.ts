import { randomUUID } from "node:crypto";
import { readFileSync } from "node:fs";
import { openBareWindow } from "./browser";
import { answerControl } from "./control";
import { headless } from "./options";

/** The page with everything of the application that is no window: tray, menus, message boxes; and without a display, its windows too. */
const PAGE = new URL("../../dev/shell/desk.html", import.meta.url);

/** Any web site in the developer's browser can send requests here; only who knows the key is answered. */
const key = randomUUID();
const forKnown = (answer: (body: string) => Response | Promise<Response>) => (given: string, body: string) =>
  given === key ? answer(body) : new Response(null, { status: 403 });

export const deskRoutes = {
  desk: forKnown(() => new Response(readFileSync(PAGE), { headers: { "content-type": "text/html; charset=utf-8" } })),
  control: forKnown(async (body) => Response.json(await answerControl(JSON.parse(body)))),
};

export function showDesk(port: number): void {
  const address = `http://127.0.0.1:${port}/.shell/desk?${key}`;
  // On the error stream: whoever is not interested in the application's log still needs to read this.
  if (headless) console.error(`There is no display here. See and use the application at\n  ${address}\n`);
  else {
    console.error("The small window holds the application's tray and menus.\n");
    openBareWindow(`${address}#narrow`);
  }
}
