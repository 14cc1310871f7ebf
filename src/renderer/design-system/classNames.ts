import { cva, cx, type VariantProps } from "class-variance-authority";

export type ClassValue = Parameters<typeof cx>[number];

/** Joins class names and skips empty ones. */
export const cn = (...values: ClassValue[]) => cx(...values);

export { cva, cx, type VariantProps };
