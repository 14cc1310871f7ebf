import { app } from "electron";

/** Tells development instances apart that run side by side. All of it is absent in packaged builds. */
export interface InstanceIdentity {
  /** The instance's name in titles and menus. */
  identity?: string;
  /** One or two letters for the tray. */
  badgeText?: string;
  color?: string;
}

export const INSTANCE_COLORS = [
  "#ef9a9a",
  "#f4b45f",
  "#e8d24a",
  "#87cf87",
  "#58c6cc",
  "#86a8e8",
  "#b28bdc",
  "#e589b4",
  "#e58f6b",
  "#d8b35a",
  "#a8c94f",
  "#4bbf9f",
  "#5d9fe3",
  "#52459b",
  "#cf77c8",
  "#df7890",
];

export function getInstanceIdentity(env = process.env, isPackaged = app.isPackaged): InstanceIdentity {
  if (isPackaged) return {};
  const key = env.VCA_INSTANCE_KEY?.trim();
  const label = env.VCA_INSTANCE_LABEL?.trim();
  const identity = key || label;
  if (!identity) return {};
  const badge = (label || identity).replace(/[^A-Za-z0-9]/g, "").slice(-2);
  return { identity, badgeText: badge || "??", color: getInstanceColor(identity) };
}

export function getInstanceColor(key: string | undefined): string | undefined {
  if (!key) return undefined;
  let hash = 0;
  // Unsigned, and one code unit per character: other tools that show the same instance use the same rule.
  for (const character of key) hash = (Math.imul(hash, 31) + character.charCodeAt(0)) >>> 0;
  return INSTANCE_COLORS[hash % INSTANCE_COLORS.length];
}
