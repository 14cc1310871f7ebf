import { createRoot } from "react-dom/client";
import { DesignSystemProvider } from "../design-system/floating";
import { initI18n, resolveBootstrapLocale, subscribeToLocaleChanges } from "../i18n/setup";
import { initSentryRenderer } from "../observability/pageReports";
import { TranscriptOverlay } from "./TranscriptOverlay";

void initSentryRenderer();
const api = window.transcriptAPI;
await initI18n(await resolveBootstrapLocale(api?.getUiLocale));
subscribeToLocaleChanges(api?.onLocaleChanged);

createRoot(document.getElementById("root")!).render(
  // Forced, because a choice that the main window's user has stored would win over a default.
  <DesignSystemProvider dir="ltr" inlineSprite forcedTheme="dark">
    {api && <TranscriptOverlay api={api} />}
  </DesignSystemProvider>,
);
