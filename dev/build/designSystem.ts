import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import type { Plugin } from "vite";
import { artwork } from "../../src/renderer/design-system/icon/artwork.ts";
import { spacerStyleSheet } from "../../src/renderer/design-system/spacer/styleSheet.ts";
import { tokenStyleSheet, utilityTheme } from "../../src/renderer/design-system/tokens/styleSheet.ts";

const spriteModule = "virtual:icon-sprite";
const spriteFile = "icons/sprite.svg";

/** What the pages' design system gets at build time: the style sheet of its tokens, and its icon sprite. */
export function designSystem(): Plugin {
  const sprite = iconSprite();
  return {
    name: "design-system",
    enforce: "pre",
    transform: {
      filter: { id: /design-system\/styles\/(index|floating)\.css$/ },
      // Behind the sheet's own rules, because its imports have to stay first.
      handler: (css, id) =>
        `${css}\n@layer theme {\n${tokenStyleSheet()}\n}\n${id.endsWith("/index.css") ? forAllComponents() : ""}`,
    },
    resolveId: (id) => (id === spriteModule ? `\0${spriteModule}` : undefined),
    load: (id) => (id === `\0${spriteModule}` ? `export default ${JSON.stringify(sprite)}` : undefined),
    configureServer(server) {
      server.middlewares.use(`/${spriteFile}`, (_request, response) => {
        response.setHeader("content-type", "image/svg+xml").end(sprite);
      });
    },
    generateBundle() {
      this.emitFile({ type: "asset", fileName: spriteFile, source: sprite });
    },
  };
}

/** What only the whole design system needs: the floating pages have no spacers and no utility classes. */
const forAllComponents = () => `@layer components {\n${spacerStyleSheet()}\n}\n${utilityTheme()}`;

/** One symbol for each icon; the element that shows it sets the line weight. */
function iconSprite(): string {
  const { resolve } = createRequire(import.meta.url);
  const line = 'fill="none" stroke="currentColor" stroke-linecap="round" stroke-linejoin="round"';
  const symbols = Object.entries(artwork).map(([name, drawing]) => {
    const svg = readFileSync(resolve(`lucide-static/icons/${drawing}.svg`), "utf8");
    const shapes = svg.slice(svg.indexOf(">", svg.indexOf("<svg")) + 1, svg.lastIndexOf("</svg>"));
    return `<symbol id="${name}" viewBox="0 0 24 24" ${line}>${shapes.replace(/\s*\n\s*/g, "")}</symbol>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg">${symbols.join("")}</svg>`;
}
