import type { Display } from "electron";
import type { ResizeEdge } from "../../common/ipcContract";
import type { Point, Rect, Size } from "../../common/settings";
import { moveIntoWorkArea } from "../windows/placing";

const MAX_W_FRACTION = 0.9;
const MAX_W_PX = 1280;
const MAX_H_FRACTION = 0.7;
const MAX_H_PX = 800;
const MIN_W = 240;
const MIN_H = 120;
const BOTTOM_MARGIN_PX = 24;

/** The subtitles may never cover everything behind them. */
export function maxSizeForWorkArea({ width, height }: Rect): Size {
  return {
    width: Math.min(Math.round(MAX_W_FRACTION * width), MAX_W_PX),
    height: Math.min(Math.round(MAX_H_FRACTION * height), MAX_H_PX),
  };
}

export function clampSizeToWorkArea(size: Size, workArea: Rect): Size {
  const max = maxSizeForWorkArea(workArea);
  return { width: Math.min(size.width, max.width), height: Math.min(size.height, max.height) };
}

/** In the middle above the lower edge, where subtitles are looked for. */
export function defaultBoundsForWorkArea(workArea: Rect, wanted: Size): Rect {
  const size = clampSizeToWorkArea(wanted, workArea);
  return {
    x: Math.round(workArea.x + (workArea.width - size.width) / 2),
    y: Math.round(workArea.y + workArea.height - size.height - BOTTOM_MARGIN_PX),
    ...size,
  };
}

export function defaultBoundsForDisplay({ workArea }: Display, width: number, height: number): Rect {
  return defaultBoundsForWorkArea(workArea, { width, height });
}

export function clampBoundsIntoWorkArea(bounds: Rect, workArea: Rect): Rect {
  return moveIntoWorkArea({ ...bounds, ...clampSizeToWorkArea(bounds, workArea) }, workArea);
}

/** What becomes of a window when one of its edges is moved so far. The opposite edge stays where it is. */
export function resizedBounds(edge: ResizeEdge, start: Rect, moved: Point, max: Size): Rect {
  const bounds = { ...start };
  if (/[ew]/.test(edge)) {
    bounds.width = Math.min(max.width, Math.max(MIN_W, start.width + (edge.includes("e") ? moved.x : -moved.x)));
  }
  if (/[ns]/.test(edge)) {
    bounds.height = Math.min(max.height, Math.max(MIN_H, start.height + (edge.includes("s") ? moved.y : -moved.y)));
  }
  if (edge.includes("w")) bounds.x = start.x + start.width - bounds.width;
  if (edge.includes("n")) bounds.y = start.y + start.height - bounds.height;
  return bounds;
}
