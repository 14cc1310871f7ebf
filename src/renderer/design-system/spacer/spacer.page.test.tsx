/*
 * Renders the layout box in a browser and compares computed styles with what its props should lead
 * to, so the class names, custom properties and style sheet are tested together. The table covers
 * single boxes, and the last test covers a box inside another.
 */
import { expect, test } from "vitest";
import { render } from "vitest-browser-react";
import { Spacer, type SpacerProps } from "..";

/**
 * The 500px wrapper is a size container named component, so scoped breakpoints are measured on it.
 * With a root font size of 16px, xs (22rem, 352px) is reached and sm (40rem, 640px) is not.
 */
async function styleOf(props: SpacerProps, child?: React.ReactNode) {
  const { container } = await render(
    <div style={{ width: 500, containerName: "component", containerType: "inline-size" }}>
      <Spacer {...props}>{child}</Spacer>
    </div>,
  );
  // With a child given, the inner box is the one measured.
  return getComputedStyle(container.querySelector(child ? ".Spacer .Spacer" : ".Spacer")!);
}

test.each<[SpacerProps, Partial<CSSStyleDeclaration>]>([
  [{ padding: "xs" }, { padding: "4px", display: "block" }],
  [{ padding: 8, paddingInline: 0 }, { padding: "8px 0px" }],
  [{ width: "full", maxWidth: 320 }, { width: "320px" }],
  [{ gap: "sm" }, { display: "flex", flexDirection: "column", gap: "8px" }],
  [
    { direction: "row", justify: "between", align: "baseline" },
    { justifyContent: "space-between", alignItems: "baseline" },
  ],
  [{ padding: 8, style: { padding: 3 } }, { padding: "3px" }],
  [{ padding: { base: 4, xs: 8, sm: 16 }, scope: "component" }, { padding: "8px" }],
  [{ direction: { base: "column", xs: "row", xl: "column" }, scope: "component" }, { flexDirection: "row" }],
])("%j", async (props, expected) => {
  expect(await styleOf(props)).toMatchObject(expected);
});

test("a box inside another takes none of its values", async () => {
  expect(await styleOf({ padding: 16, width: 300, gap: 8 }, <Spacer />)).toMatchObject({
    padding: "0px",
    display: "block",
  });
});
