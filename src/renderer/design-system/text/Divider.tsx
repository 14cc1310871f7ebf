/*
 * Renders an hr whose orientation, width and margins are chosen through class variants. A margin
 * variant joins two classes, one for the size and one for the side.
 */
import { cva, type VariantProps } from "../classNames";

const margin = {
  none: "as-margin-none",
  small: "as-margin-small",
  medium: "as-margin-medium",
  large: "as-margin-large",
};

/**
 * For example, withSide("as-margin-top").small is "as-margin-small as-margin-top".
 */
function withSide(side: string) {
  return {
    none: `${margin.none} ${side}`,
    small: `${margin.small} ${side}`,
    medium: `${margin.medium} ${side}`,
    large: `${margin.large} ${side}`,
  };
}

const dividerVariants = cva("Divider", {
  variants: {
    orientation: { horizontal: "as-horizontal", vertical: "as-vertical" },
    fullWidth: { true: "as-full-width" },
    noMargin: { true: "as-margin-none as-margin-vertical as-full-width" },
    verticalMargin: withSide("as-margin-vertical"),
    marginTop: withSide("as-margin-top"),
    marginBottom: withSide("as-margin-bottom"),
  },
  defaultVariants: { orientation: "horizontal" },
});

/** A separating line. */
export function Divider({ orientation = "horizontal", ...props }: VariantProps<typeof dividerVariants>) {
  // The default above replaces only undefined, so a null orientation gets this far and leaves the
  // aria attribute out.
  return (
    <hr
      data-oui-component="Divider"
      aria-orientation={orientation ?? undefined}
      className={dividerVariants({ orientation, ...props })}
    />
  );
}
