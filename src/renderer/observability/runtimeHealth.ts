import { desktop } from "../desktop";
import { queueDepthMs } from "./queueDepth";

const SAMPLE_MS = 1000;
const PUSH_MS = 10_000;

let isStarted = false;

/** Tells the main process every ten seconds how well this page does, for as long as it is open. */
export function startRuntimeHealth(audioContextState: () => string): void {
  if (isStarted) return;
  isStarted = true;
  let expectedTickAt = Date.now() + SAMPLE_MS;
  let worstLagMs = 0;
  let fps = 0;
  const countFrames = () => {
    fps = 0;
    framesIn(SAMPLE_MS, (frames) => {
      fps = frames;
    });
  };
  setInterval(() => {
    const now = Date.now();
    worstLagMs = Math.max(worstLagMs, Math.round(now - expectedTickAt));
    expectedTickAt = now + SAMPLE_MS;
  }, SAMPLE_MS);
  setInterval(() => {
    desktop()?.reportRuntimeHealth({ lagMs: worstLagMs, fps, queueMs: queueDepthMs(), audioCtx: audioContextState() });
    worstLagMs = 0;
    countFrames();
  }, PUSH_MS);
  countFrames();
}

/** A page that asks for frames gets them, also when nothing moves: counting all the time would keep the computer busy. */
function framesIn(ms: number, done: (frames: number) => void): void {
  let frames = 0;
  let request = requestAnimationFrame(count);
  function count(): void {
    frames++;
    request = requestAnimationFrame(count);
  }
  setTimeout(() => {
    cancelAnimationFrame(request);
    done(Math.round((frames * 1000) / ms));
  }, ms);
}
