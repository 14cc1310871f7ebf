import { EventEmitter } from "node:events";
import type { WebContents } from "electron";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { onceStarted, setPageListening } from "./pageStart";

beforeEach(() => void vi.useFakeTimers({ now: 0 }));
afterEach(() => void vi.useRealTimers());

test.each([
  ["a window that stands", false, false, 0, 0],
  ["a window whose page is slow to start", false, false, 5000, 5000],
  ["a loading window", true, false, 1000, 1300],
  ["a loading window whose page is slow to start", true, false, 5000, 5000],
  ["a window that was just created", false, true, 1000, 1500],
])("%s hears an event as soon as its page can", (_, isLoading, isNew, listensAt, heardAt) => {
  const page = Object.assign(new EventEmitter(), { isLoading: () => isLoading }) as unknown as WebContents;
  setPageListening(listensAt === 0);
  setTimeout(() => page.emit("did-finish-load"), 1000);
  setTimeout(() => setPageListening(true), listensAt);
  const heard: number[] = [];
  onceStarted(page, isNew, () => heard.push(Date.now()));
  vi.advanceTimersByTime(10_000);
  expect(heard).toEqual([heardAt]);
});
