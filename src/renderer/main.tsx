/*
 * Starts the renderer: observability first, then translations, then the React tree. The top-level
 * awaits hold back the first render until initI18n has settled, and a rejection there means
 * nothing is mounted.
 */
import { StrictMode } from "react";
import { createRoot } from "react-dom/client";
import { App } from "./app/App";
import { ErrorBoundary } from "./app/ErrorBoundary";
import { Toasts } from "./app/Toasts";
import { sharedContextState } from "./audio/sharedContext";
import { DesignSystemProvider } from "./design-system";
import { desktop } from "./desktop";
import { initI18n, resolveBootstrapLocale, subscribeToLocaleChanges } from "./i18n/setup";
import { startRuntimeHealth } from "./observability/runtimeHealth";
import { startDiduvObservability } from "./observability/start";

// A recorded meeting is nobody's, and nothing is told of it.
if (!new URLSearchParams(location.search).has("replay")) {
  // Only the key's presence counts, so `?replay=0` skips both starts too.
  startDiduvObservability();
  startRuntimeHealth(sharedContextState);
}

// Without a desktop bridge the optional chain passes undefined instead of throwing, here and in
// the subscription below.
await initI18n(await resolveBootstrapLocale(desktop()?.getUiLocale));
subscribeToLocaleChanges(desktop()?.onLocaleChanged);

createRoot(document.getElementById("root")!).render(
  <StrictMode>
    <DesignSystemProvider
      dir="ltr"
      inlineSprite
      defaultTheme="system"
      enableSystemColorScheme
      storageKey="orvel-voice-companion/theme"
    >
      <ErrorBoundary>
        <App />
      </ErrorBoundary>
      <Toasts />
    </DesignSystemProvider>
  </StrictMode>,
);
