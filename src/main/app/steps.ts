import { log } from "../logging/log";

/** One entry of a start-up or quit order. */
export interface Step {
  /** What the log calls it. */
  name: string;
  when?: () => boolean;
  run: () => unknown;
}

type OnFailure = (err: unknown, step: string) => void;

/** Runs the steps one after another; each may take its time. The first failure ends the run. */
export async function runSteps(steps: readonly Step[], onFailure: OnFailure): Promise<void> {
  for (const { name, when, run } of steps) {
    const began = performance.now();
    try {
      if (when && !when()) continue;
      await run();
    } catch (err) {
      onFailure(err, name);
      return;
    }
    log.debug("Startup", name, { ms: Math.round(performance.now() - began) });
  }
}

/** Runs every step one after another, whatever becomes of the others. */
export async function runAllSteps(steps: readonly Step[], onFailure: OnFailure): Promise<void> {
  for (const step of steps) await attempt(step, onFailure);
}

/** The same at once, for moments that can't wait. What a step leaves running goes on by itself. */
export function runStepsNow(steps: readonly Step[], onFailure: OnFailure): void {
  for (const step of steps) void attempt(step, onFailure);
}

async function attempt({ name, when, run }: Step, onFailure: OnFailure): Promise<void> {
  try {
    if (!when || when()) await run();
  } catch (err) {
    onFailure(err, name);
  }
}
