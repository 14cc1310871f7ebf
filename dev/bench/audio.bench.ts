/*
 * Collects the figures of three modules, each measured in a browser of its own, one after another.
 */
import type { Figure } from "./figure";
import { measureInChromium } from "./inChromium";

export default async function measure(): Promise<Figure[]> {
  const figures: Figure[] = [];
  for (const module of ["audioThread", "stretcher", "speechPath"]) figures.push(...(await measureInChromium(module)));
  return figures;
}
