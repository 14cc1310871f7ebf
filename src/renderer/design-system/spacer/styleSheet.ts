/** Where each breakpoint begins, in the window or in the nearest component that is a size container. */
const breakpointWidths = { xs: "22rem", sm: "40rem", md: "60rem", lg: "80rem", xl: "103rem" };

const flexRules = {
  direction: { property: "flex-direction", values: { row: "row", column: "column" } },
  align: {
    property: "align-items",
    values: { start: "flex-start", center: "center", end: "flex-end", stretch: "stretch", baseline: "baseline" },
  },
  justify: {
    property: "justify-content",
    values: {
      start: "flex-start",
      center: "center",
      end: "flex-end",
      between: "space-between",
      around: "space-around",
      evenly: "space-evenly",
    },
  },
};

const sizes = ["p", "pi", "pb", "gap", "w", "maxw", "h"];

/** The rules of the layout box that repeat for every breakpoint. A value holds until a larger breakpoint sets another. */
export function spacerStyleSheet(): string {
  const blocks = [...sizes.map(registration), ...flexClasses(""), `.Spacer {\n${sizeValues([])}\n}`];
  const names = Object.keys(breakpointWidths);
  for (const [i, [name, width]] of Object.entries(breakpointWidths).entries()) {
    const rules = (spacer: string) =>
      [`${spacer} {\n${sizeValues(names.slice(0, i + 1))}\n}`, ...flexClasses(`${name}-`, spacer)].join("\n");
    blocks.push(`@media (width >= ${width}) {\n${rules(".Spacer:not(.Spacer--scope-component)")}\n}`);
    blocks.push(`@container component (width >= ${width}) {\n${rules(".Spacer.Spacer--scope-component")}\n}`);
  }
  return blocks.join("\n");
}

/** Not inherited, so that a box inside another never takes its values. */
function registration(size: string): string {
  const names = [size, ...Object.keys(breakpointWidths).map((breakpoint) => `${size}-${breakpoint}`)];
  return names
    .map((name) => {
      const initial = name === "p" || name === "gap" ? " initial-value: 0px;" : "";
      return `@property --spacer-${name} { syntax: "*"; inherits: false;${initial} }`;
    })
    .join("\n");
}

/** The value of the largest breakpoint reached, else of the next smaller one, down to the base value. */
function sizeValues(reached: string[]): string {
  return sizes
    .map((size) => {
      const value = reached.reduce(
        (smaller, name) => `var(--spacer-${size}-${name}, ${smaller})`,
        `var(--spacer-${size})`,
      );
      return `  --spacer-current-${size}: ${value};`;
    })
    .join("\n");
}

function flexClasses(infix: string, spacer = ".Spacer"): string[] {
  return Object.entries(flexRules).flatMap(([prop, { property, values }]) =>
    Object.entries(values).map(
      ([name, value]) => `${spacer}.Spacer--${prop}-${infix}${name} { ${property}: ${value}; }`,
    ),
  );
}
