/*
 * Renders a small label with an optional icon and, when onRemove is given, a button that calls it.
 * The tag keeps no state, so it disappears only when the caller stops rendering it.
 */
import type { MouseEvent, ReactNode, Ref } from "react";
import type { IconName } from "../icon/artwork";
import { Icon } from "../icon/Icon";

export interface TagProps {
  children?: ReactNode;
  iconName?: IconName;
  /**
   * Names the remove button, which has just an icon as its content.
   */
  removeAriaLabel?: string;
  onRemove?: () => void;
  ref?: Ref<HTMLSpanElement>;
  "data-testid"?: string;
}

export function Tag({ children, iconName, removeAriaLabel, onRemove, ...props }: TagProps) {
  const remove = (event: MouseEvent) => {
    event.preventDefault();
    // A select box around the tag would open.
    event.stopPropagation();
    onRemove?.();
  };
  return (
    <span {...props} data-oui-component="Tag" className="Tag">
      {iconName && (
        <span className="__icon">
          <Icon name={iconName} size="tiny" />
        </span>
      )}
      <span className="__label as-body-xsmall">{children}</span>
      {onRemove && (
        <button type="button" className="__action" aria-label={removeAriaLabel} onClick={remove}>
          <Icon name="XMark" size="tiny" />
        </button>
      )}
    </span>
  );
}
