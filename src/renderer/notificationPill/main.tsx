import { createRoot } from "react-dom/client";
import { DesignSystemProvider } from "../design-system/floating";
import { initI18n, resolveBootstrapLocale, subscribeToLocaleChanges } from "../i18n/setup";
import { initSentryRenderer } from "../observability/pageReports";
import { NotificationPill } from "./NotificationPill";

void initSentryRenderer();
const api = window.notificationPillAPI;
await initI18n(await resolveBootstrapLocale(api?.getUiLocale));
subscribeToLocaleChanges(api?.onLocaleChanged);

createRoot(document.getElementById("root")!).render(
  <DesignSystemProvider
    dir="ltr"
    inlineSprite
    defaultTheme="system"
    enableSystemColorScheme
    storageKey="orvel-voice-companion/theme"
  >
    <NotificationPill />
  </DesignSystemProvider>,
);
