import { expect, test } from "vitest";
import type { VcaStateSnapshot } from "../../common/meeting";
import { clampBoundsIntoWorkArea, defaultBoundsForWorkArea, maxSizeForWorkArea, resizedBounds } from "./geometry";
import { canShowTranscriptOverlay, type SurfaceActions, syncFloatingSurfaces } from "./rule";

const rect = (x: number, y: number, width: number, height: number) => ({ x, y, width, height });

test.each([
  ["a small display with a menu bar", rect(0, 25, 900, 600), 630, rect(135, 201, 630, 400)],
  ["an ordinary display", rect(0, 0, 1280, 800), 720, rect(280, 376, 720, 400)],
  ["a low display", rect(0, 0, 1024, 560), 717, rect(154, 144, 717, 392)],
  ["a display to the left", rect(-1281, 0, 1280, 800), 721, rect(-1001, 376, 721, 400)],
])("on %s the subtitles begin in the middle above the lower edge", (_, workArea, width, expected) => {
  expect(defaultBoundsForWorkArea(workArea, { width, height: 400 })).toEqual(expected);
});

test("a remembered window fits into its display again", () => {
  expect(clampBoundsIntoWorkArea(rect(900, -50, 2000, 900), rect(0, 0, 1500, 875))).toEqual(rect(220, 0, 1280, 613));
});

test.each([
  ["w", [500, 0], rect(580, 100, 240, 400)],
  ["e", [900, 70], rect(100, 100, 1280, 400)],
  ["n", [50, 390], rect(100, 380, 720, 120)],
  ["se", [10, 900], rect(100, 100, 730, 756)],
  ["nw", [-10, -20], rect(90, 80, 730, 420)],
] as const)("the edge %s pulled by %j leaves the opposite one in place", (edge, [x, y], expected) => {
  const max = maxSizeForWorkArea(rect(0, 0, 1920, 1080));
  expect(resizedBounds(edge, rect(100, 100, 720, 400), { x, y }, max)).toEqual(expected);
});

const joined = { botStatus: "connected", codeVerificationState: "verified", codeVerificationOptional: false };

test.each([
  [true, {}, true],
  [true, { botStatus: "paused", codeVerificationState: "skipped" }, true],
  [true, { codeVerificationState: "pending" }, false],
  [true, { codeVerificationState: "pending", codeVerificationOptional: true }, true],
  [true, { botStatus: "ended" }, false],
  [false, {}, false],
] as const)("connected %s and %j: the meeting is ready for subtitles: %s", (isConnected, changes, expected) => {
  expect(canShowTranscriptOverlay(isConnected, { ...joined, ...changes } as VcaStateSnapshot)).toBe(expected);
});

test.each([
  [false, false, true, ["hideOverlay", "hidePill"]],
  [true, true, true, ["hideOverlay", "hidePill"]],
  [true, false, true, ["hidePill", "showOverlay"]],
  [true, false, false, ["hideOverlay", "showPill"]],
])("ready %s, main window focused %s, subtitles wanted %s: %j", (ready, focused, wantSubtitles, expected) => {
  const done: string[] = [];
  const actions = new Proxy({}, { get: (_, name) => () => done.push(String(name)) }) as SurfaceActions;
  syncFloatingSurfaces(ready, focused, wantSubtitles, { playbackActive: true, diduvEnabled: true }, actions);
  expect(done).toEqual(expected);
});
