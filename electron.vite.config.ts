import { resolve } from "node:path";
import tailwindcss from "@tailwindcss/vite";
import react from "@vitejs/plugin-react";
import { defineConfig } from "electron-vite";
import { acknowledgements } from "./dev/build/acknowledgements.ts";
import { designSystem } from "./dev/build/designSystem.ts";

const from = (...path: string[]) => resolve(import.meta.dirname, ...path);

export default defineConfig({
  main: {
    plugins: [acknowledgements(from())],
    build: {
      outDir: "out/main",
      externalizeDeps: false,
      rollupOptions: {
        input: { index: from("src/main/index.ts") },
        output: { format: "es", entryFileNames: "[name].js" },
      },
    },
  },
  preload: {
    build: {
      outDir: "out/bridge",
      // A sandboxed bridge script can load no other file, so everything it needs is in it.
      externalizeDeps: false,
      isolatedEntries: true,
      rollupOptions: {
        input: Object.fromEntries(
          ["mainWindow", "transcript", "playbackPill", "notificationPill"].map((page) => [
            page,
            from(`src/bridge/${page}.ts`),
          ]),
        ),
        output: { format: "cjs", entryFileNames: "[name].cjs" },
      },
    },
  },
  renderer: {
    root: from("src/renderer"),
    plugins: [react(), designSystem(), tailwindcss()],
    build: {
      outDir: from("out/renderer"),
      minify: true,
      // For the stacks in error reports. No page names them, and no package holds them.
      sourcemap: "hidden",
      // In kilobytes. The script comes from the disk, so there is nothing to win by cutting it up.
      chunkSizeWarningLimit: 2000,
      rollupOptions: {
        input: ["", "transcript/", "playbackPill/", "notificationPill/"].map((page) =>
          from("src/renderer", page, "index.html"),
        ),
        // Plugins without source maps transform style sheets only.
        checks: { sourcemapBroken: false },
        // All pages read their texts from one file, whatever else they share.
        output: { codeSplitting: { groups: [{ name: "texts", test: /\/src\/(renderer|common)\/i18n\// }] } },
      },
    },
  },
});
