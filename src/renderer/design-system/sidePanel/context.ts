import { createContext, useContext } from "react";

/** How much room the panel's width leaves to its rows. */
export type PanelSize = "min" | "max" | "tiny" | "custom";

export interface SidePanelValue {
  size: PanelSize;
  activeSectionName: string;
  /** Height limit of a section in pixels; the window's height when absent. */
  maxHeight?: number;
  expanded: boolean;
}

export const SidePanelContext = createContext<SidePanelValue>({
  size: "custom",
  activeSectionName: "",
  maxHeight: 0,
  expanded: true,
});

export const useSidePanelContext = () => useContext(SidePanelContext);

interface Widths {
  width: number;
  minWidth: number;
  maxWidth: number;
  reducedContentThreshold: number;
}

export function panelSize({ width, minWidth, maxWidth, reducedContentThreshold }: Widths): PanelSize {
  if (width === minWidth) return "min";
  if (width === maxWidth) return "max";
  return width <= reducedContentThreshold ? "tiny" : "custom";
}
