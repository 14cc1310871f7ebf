import { EventEmitter } from "node:events";
import type { WebContents } from "electron";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { onceStarted } from "./pageStart";

beforeEach(() => void vi.useFakeTimers({ now: 0 }));
afterEach(() => void vi.useRealTimers());

test.each([
  ["a window that stands", false, false, 0],
  ["a loading window", true, false, 1300],
  ["a window that was just created", false, true, 1500],
])("%s hears an event as soon as its page can", (_, isLoading, isNew, heardAt) => {
  const page = Object.assign(new EventEmitter(), { isLoading: () => isLoading }) as unknown as WebContents;
  const heard: number[] = [];
  onceStarted(page, isNew, () => heard.push(Date.now()));
  vi.advanceTimersByTime(1000);
  page.emit("did-finish-load");
  vi.advanceTimersByTime(1000);
  expect(heard).toEqual([heardAt]);
});
