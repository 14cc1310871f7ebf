import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { render } from "vitest-browser-react";
import { Waveform } from "..";

beforeEach(() => vi.useFakeTimers({ toFake: ["setInterval", "clearInterval"] }));
afterEach(() => vi.useRealTimers());

test("bars move while speech is playing and rest otherwise", async () => {
  const screen = await render(<Waveform active={false} />);
  const heights = () =>
    [...screen.container.querySelectorAll<HTMLElement>(".cav-bar")].map((bar) =>
      Number(bar.style.transform.slice(7, -1)),
    );
  expect(heights()).toEqual(Array(7).fill(0.28));
  expect(vi.getTimerCount()).toBe(0);

  await screen.rerender(<Waveform active />);
  vi.advanceTimersByTime(7 * 180);
  await expect.poll(() => heights().every((height) => height >= 0.3 && height < 0.8)).toBe(true);

  await screen.rerender(<Waveform active bars={4} />);
  expect(heights().length).toBe(4);

  await screen.rerender(<Waveform active={false} bars={4} />);
  expect(heights()).toEqual(Array(4).fill(0.28));
  expect(vi.getTimerCount()).toBe(0);
});
