import type { ReactNode } from "react";

/** One of the numbered things to do, in a list. */
export function PairingStep({ step, children }: { step: number; children: ReactNode }) {
  return (
    <li className="pairing-step">
      <span className="__number">{step}</span>
      {children}
    </li>
  );
}
