import { expect, test } from "vitest";
import { EventBus } from "./eventBus";

test("an emission calls the listeners of its beginning, in order; off removes every registration", () => {
  const bus = new EventBus();
  const calls: string[] = [];
  const second = () => calls.push("second");
  const late = () => calls.push("late");
  bus.on("e", () => {
    calls.push("first");
    bus.off("e", second);
    bus.on("e", late);
  });
  bus.on("e", second);
  bus.on("e", second);

  bus.emit("e");
  expect(calls).toEqual(["first", "second", "second"]);
  calls.length = 0;
  bus.emit("e");
  expect(calls).toEqual(["first", "late"]);
});
