import type { ElementType } from "react";
import { SIZE_CLASSES } from "../button/Button";
import { cva } from "../classNames";
import type { PropsWithElement } from "../elementProps";

const avatarVariants = cva("Avatar", {
  variants: {
    variant: { pro: "as-pro", free: "as-free", default: "as-default" },
    size: SIZE_CLASSES,
    isInteractive: { true: "is-interactive" },
  },
});

interface OwnProps {
  displayName?: string;
  variant?: "pro" | "free" | "default";
  size?: keyof typeof SIZE_CLASSES;
  href?: string;
  "data-testid"?: string;
}

export type AvatarProps<As extends ElementType = "span"> = Omit<PropsWithElement<OwnProps, As>, "children">;

/** A person's initials in a circle. */
export function Avatar<As extends ElementType = "span">(props: AvatarProps<As>) {
  const { as, displayName = "", variant = "pro", size = "medium", className, ...elementProps } = props as AvatarProps;
  const Element = (as as ElementType) ?? (props.href ? "a" : "span");
  const isInteractive = Element === "a" || Element === "button" || Boolean(props.href);
  return (
    <Element
      {...(Element === "button" && { type: "button" })}
      {...elementProps}
      data-oui-component="Avatar"
      className={avatarVariants({ variant, size, isInteractive, className })}
    >
      {initialsOf(displayName)}
    </Element>
  );
}

/** First character of the first and of the last word, else the first two characters; whole characters, never halves. */
export function initialsOf(displayName: string): string {
  const words = displayName.split(" ");
  const first = [...(words[0] ?? "")];
  if (words.length === 1) return first.slice(0, 2).join("").toUpperCase();
  const last = [...(words.at(-1) ?? "").replace(/\s/g, "")];
  return `${first[0] ?? ""}${last[0] ?? ""}`.toUpperCase();
}
