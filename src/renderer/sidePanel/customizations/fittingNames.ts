let measureCanvas: OffscreenCanvas | undefined;

/** The width of a text in pixels, without laying it out. */
export function measureTextWidth(text: string, font: string): number {
  measureCanvas ??= new OffscreenCanvas(1, 1);
  const context = measureCanvas.getContext("2d");
  if (!context) return Number.POSITIVE_INFINITY;
  context.font = font;
  return context.measureText(text).width;
}

/** How many of the names, from the first on, stand in a line of this width, together with the count of the others. */
export function fittingNameCount(names: string[], width: number, font: string): number {
  const fits = (text: string) => measureTextWidth(text, font) <= width;
  if (width <= 0) return 1;
  if (fits(names.join(", "))) return names.length;
  for (let shown = names.length - 1; shown > 1; shown--)
    if (fits(`${names.slice(0, shown).join(", ")} +${names.length - shown}`)) return shown;
  return 1;
}
