import { useDesignSystem } from "../provider/context";
import type { IconName } from "./artwork";

interface LineIconProps {
  name: IconName;
  /** Width and height in pixels. */
  size: number;
  strokeWidth?: number;
  className?: string;
}

/** An icon of the sprite at a size and line weight of its own, always decoration. */
export function LineIcon({ name, size, strokeWidth, className }: LineIconProps) {
  const { spritePath } = useDesignSystem();
  return (
    <svg
      className={className}
      width={size}
      height={size}
      strokeWidth={strokeWidth ?? 1.75}
      aria-hidden
      focusable="false"
    >
      <use href={`${spritePath}#${name}`} />
    </svg>
  );
}
