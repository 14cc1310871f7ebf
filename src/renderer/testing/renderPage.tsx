/*
 * Mounts content for browser tests within the design system and a toaster, after the English texts
 * are ready; in development StrictMode runs effects twice, which content must withstand.
 */
import type { ReactNode } from "react";
import { StrictMode } from "react";
import { render } from "vitest-browser-react";
import { type ColorScheme, DesignSystemProvider, Toaster } from "../design-system";
import { initI18n } from "../i18n/setup";

/** Shows part of the main window as the window itself would. */
export async function renderPage(content: ReactNode, scheme: ColorScheme = "light") {
  await initI18n("en");
  return render(
    <StrictMode>
      <DesignSystemProvider inlineSprite forcedTheme={scheme}>
        {content}
        <Toaster closeButton />
      </DesignSystemProvider>
    </StrictMode>,
  );
}
