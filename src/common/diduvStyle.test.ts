import { expect, test } from "vitest";
import { isDiduvStylePreference } from "./diduvStyle";

test("a voice style is complete or refused", () => {
  const style = { speakerMatch: true, fallbackDiduv: "male", chosenAt: null };
  const refused = [
    { ...style, fallbackDiduv: "neutral" },
    { ...style, chosenAt: "now" },
    { ...style, speakerMatch: 1 },
    null,
  ];
  expect([isDiduvStylePreference(style), ...refused.map(isDiduvStylePreference)]).toEqual([
    true,
    false,
    false,
    false,
    false,
  ]);
});
