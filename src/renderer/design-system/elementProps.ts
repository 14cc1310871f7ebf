import type { ComponentPropsWithRef, ElementType } from "react";

/** A component's own props with `as`, which chooses the element it renders, and the props of that element. */
export type PropsWithElement<Own, As extends ElementType> = Own & { as?: As } & Omit<
    ComponentPropsWithRef<As>,
    keyof Own | "as"
  >;
