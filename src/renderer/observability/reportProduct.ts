import type { ProductEvent } from "../../common/observability";
import { desktop } from "../desktop";

/** Tells what the user did. The main process decides whether anybody else hears of it. */
export function reportProduct(event: ProductEvent): void {
  desktop()?.reportProductEvent?.(event);
}

export const reportClick = (elementId: string) => reportProduct({ kind: "elementClick", elementId });
