import { cva } from "class-variance-authority";
import { useDesignSystem } from "../provider/context";
import type { IconName } from "./artwork";

export const SIZES = { tiny: 16, small: 20, medium: 24, large: 32 } as const;

export type IconSize = keyof typeof SIZES;

/** Icons that point along the reading direction; they are mirrored in a right-to-left document. */
export const DIRECTIONAL_ICONS: readonly IconName[] = [
  "ArrowEnd",
  "ArrowEndOnRectangle",
  "ArrowEndToLine",
  "ArrowPath",
  "ArrowStart",
  "ArrowStartToLine",
  "BulletList",
  "ChartbarSquare",
  "ChevronEnd",
  "ChevronStart",
  "ExternalLink",
  "Forward",
  "History",
  "Megaphone",
  "MessageExclamation",
  "MessageText",
  "Messages",
  "PanelEndClose",
  "PanelEndOpen",
  "PanelStartClose",
  "PanelStartOpen",
  "PictureInPicture",
  "Play",
  "Quote",
  "Replace",
  "Reply",
  "Return",
  "Rocket",
  "Rotate",
  "SentenceBlock",
  "SpeakerWave",
  "SpeakerX",
  "Speech",
  "StarsWithRows",
  "SwitchHorizontal",
  "Terminal",
  "TextSize",
  "Thumbs",
  "ThumbsDown",
  "ThumbsUp",
  "UTurnEnd",
  "UTurnStart",
  "UserWithCog",
  "WordBlock",
];

export const IconVariants = cva("Icon", {
  variants: {
    size: { tiny: "as-tiny", small: "as-small", medium: "as-medium", large: "as-large" },
    directional: { true: "Icon--directional" },
  },
  defaultVariants: { size: "small" },
});

export interface IconProps {
  name: IconName;
  size?: IconSize;
  /** Names the icon for assistive technology; without it the icon is decoration. */
  accessibleName?: string;
  directional?: boolean;
  "data-testid"?: string;
}

export function Icon({ name, size = "small", accessibleName, directional, "data-testid": testId }: IconProps) {
  const { spritePath } = useDesignSystem();
  const naming = accessibleName ? { role: "img", "aria-label": accessibleName } : { "aria-hidden": true };
  return (
    // biome-ignore lint/a11y/noSvgWithoutTitle: the caller names it, or it is decoration.
    <svg
      {...naming}
      data-oui-component="Icon"
      data-testid={testId}
      className={IconVariants({ size, directional: directional ?? DIRECTIONAL_ICONS.includes(name) })}
      width={SIZES[size]}
      height={SIZES[size]}
      focusable="false"
    >
      <use href={`${spritePath}#${name}`} />
    </svg>
  );
}
// Buttons recognise their only child by this name, and minified function names say nothing.
Icon.displayName = "Icon";
