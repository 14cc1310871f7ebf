import { Dialog as Primitive } from "radix-ui";

/** The root of a dialog. The caller holds `open`, and `onOpenChange` asks it to close. */
export const Dialog = Primitive.Root;
