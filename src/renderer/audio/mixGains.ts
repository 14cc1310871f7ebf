export interface MixGains {
  translated: number;
  originalDucked: number;
}

/** From 0 (only the speakers) over 0.5 (both in full) to 1 (only their translation). Squared, so that steps sound even. */
export function balanceToGains(balance: number): MixGains {
  const b = Math.min(1, Math.max(0, balance));
  return { translated: Math.min(1, 2 * b) ** 2, originalDucked: Math.min(1, 2 * (1 - b)) ** 2 };
}
