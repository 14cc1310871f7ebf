import type { ReactNode } from "react";
import { DiduvAppIcon } from "./DiduvAppIcon";

/** A screen that stands in for the whole window: the product's icon and what there is to say. */
export function CenteredScreen({ children }: { children: ReactNode }) {
  return (
    <main className="flex h-screen flex-col bg-surface-canvas select-none">
      <div className="window-drag h-10 shrink-0" />
      <div className="flex min-h-0 flex-1 flex-col overflow-y-auto px-6 pb-10">
        <div className="m-auto flex w-full max-w-lg flex-col items-center gap-6">
          <DiduvAppIcon />
          {children}
        </div>
      </div>
    </main>
  );
}
