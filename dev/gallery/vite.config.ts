import tailwindcss from "@tailwindcss/vite";
import react from "@vitejs/plugin-react";
import { defineConfig } from "vite";
import { designSystem } from "../build/designSystem.ts";

/** `npx vite dev/gallery` shows every component of the design system in a browser. */
export default defineConfig({
  root: import.meta.dirname,
  plugins: [react(), designSystem(), tailwindcss()],
  server: { port: 0 },
});
