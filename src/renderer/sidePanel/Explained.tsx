import type { ReactNode } from "react";
import { type Side, Tooltip } from "../design-system";

interface ExplainedProps {
  /** Why something is as it is; without one nothing opens. */
  reason: string | undefined;
  side?: Side;
  children: ReactNode;
}

/**
 * Explains a control. A disabled one takes neither pointer nor focus, so the explanation hangs on an element around it. It
 * opens off the panel, which is too narrow for it.
 */
export function Explained({ reason, side = "inline-start", children }: ExplainedProps) {
  if (!reason) return children;
  return (
    <Tooltip content={reason} side={side} maxWidth="14rem">
      <div className="side-panel-explained">{children}</div>
    </Tooltip>
  );
}
