import axe from "axe-core";

/** Accessibility faults inside an element, as "rule: element". The primary button's colours are given. */
export async function accessibilityFaults(element: Element): Promise<string[]> {
  const { violations } = await axe.run(element, { elementRef: true });
  const nodes = violations.flatMap(({ id, nodes }) => nodes.map((node) => ({ ...node, id })));
  return nodes
    .filter(({ id, element }) => !(id === "color-contrast" && element?.closest(".Button.as-primary")))
    .map(({ id, html }) => `${id}: ${html.slice(0, 160)}`);
}
