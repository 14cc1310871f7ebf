import { createRoot } from "react-dom/client";
import { DesignSystemProvider } from "../../src/renderer/design-system";
import { Gallery } from "./Gallery";

const query = new URLSearchParams(location.search);

document.documentElement.dir = query.get("dir") ?? "ltr";
createRoot(document.getElementById("root")!).render(
  <DesignSystemProvider
    inlineSprite
    defaultColorScheme="system"
    enableSystemColorScheme
    dir={query.get("dir") === "rtl" ? "rtl" : "ltr"}
    debug={query.has("debug")}
    theme={query.get("theme") ?? undefined}
  >
    <Gallery />
  </DesignSystemProvider>,
);
