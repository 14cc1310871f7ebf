import type { Reporter, TestCase, TestModule } from "vitest/node";

/** Names the tests that passed only when tried again: a race of the application's own can hide behind each. */
export class RetriedTests implements Reporter {
  onTestRunEnd(modules: readonly TestModule[]): void {
    const retried = modules.flatMap((module) => [...module.children.allTests()]).filter((test) => isRetried(test));
    if (retried.length === 0) return;
    console.log(`\nPassed only when tried again (${retried.length}):`);
    for (const test of retried)
      console.log(`  ${test.module.relativeModuleId} > ${test.fullName}\n    ${whyFirst(test)}`);
  }
}

function isRetried(test: TestCase): boolean {
  return test.diagnostic()?.flaky === true;
}

function whyFirst(test: TestCase): string {
  return test.result().errors?.[0]?.message.split("\n")[0] ?? "for no reason given";
}
