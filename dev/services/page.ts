import { readFileSync } from "node:fs";
import { join } from "node:path";

const style = readFileSync(join(import.meta.dirname, "page.css"), "utf8");

const mark = `<svg class="mark" viewBox="0 0 48 48" fill="none" aria-hidden="true">
  <path d="M8 6h20a6 6 0 0 1 6 6v10a6 6 0 0 1-6 6H16l-8 7v-7a6 6 0 0 1-6-6V12a6 6 0 0 1 6-6Z" fill="currentColor"/>
  <path d="M38 16h2a6 6 0 0 1 6 6v10a6 6 0 0 1-6 6v6l-7-6H22a6 6 0 0 1-5.6-4" stroke="currentColor" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`;

/** A page in the maker's looks. */
export const page = (title: string, body: string) => `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${escapeHtml(title)}</title>
    <link rel="icon" href="data:,">
    <style>${style}</style>
  </head>
  <body>
    <main>
      ${mark}
      <h1>${escapeHtml(title)}</h1>
      ${body}
    </main>
  </body>
</html>`;

export const html = (text: string, status = 200) =>
  new Response(text, { status, headers: { "Content-Type": "text/html; charset=utf-8" } });

export const escapeHtml = (text: string) => text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);
