import { app } from "electron";

/**
 * The language of the operating system's own interface, such as "de-AT", as it is set now. The system's region formats may
 * name another one and would give an English desktop a German application.
 */
export function systemLocale(): string {
  return app.getPreferredSystemLanguages()[0] ?? app.getLocale();
}
