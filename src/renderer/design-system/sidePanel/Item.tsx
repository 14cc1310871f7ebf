/*
 * Draws a side panel's button row and supplies the pieces that the row with a switch shares with
 * it. The panel's context decides the form: collapsed, a row is its icon alone; expanded, it has
 * the texts, a badge and trailing content, with the icon left out at the narrow sizes.
 */
import type { ReactNode } from "react";
import { Badge, type BadgeProps } from "../badge/Badge";
import { Button, type ButtonProps } from "../button/Button";
import { cn } from "../classNames";
import type { IconName } from "../icon/artwork";
import { Icon } from "../icon/Icon";
import { useSidePanelContext } from "./context";

export interface RowProps extends Omit<ButtonProps, "title" | "content" | "children"> {
  iconName?: IconName;
  title?: ReactNode;
  description?: ReactNode;
  /** Shown after the texts. */
  content?: ReactNode;
}

export interface SidePanelItemProps extends RowProps {
  titleBadge?: { text: ReactNode; variant?: BadgeProps["variant"] };
  readOnly?: boolean;
}

/** A row that is a button. */
export function Item(props: SidePanelItemProps) {
  const { iconName, title, titleBadge, description, content, readOnly = false, onClick, ...buttonProps } = props;
  const { expanded } = useSidePanelContext();
  const className = cn(
    "SidePanelItem",
    readOnly && "is-read-only",
    isShown(description) && "with-description",
    expanded ? "is-expanded" : "is-collapsed",
  );
  // `size` stands before the spread, so a caller can change it, while the class name and handler
  // after it are fixed. A read-only row remains a button and loses only its handler.
  const rowProps = { size: "small", ...buttonProps, className, onClick: readOnly ? undefined : onClick } as const;

  // Title, badge, description and content stay behind here; an `aria-label` from the caller still
  // reaches the button.
  if (!expanded) return <CollapsedRow {...rowProps} iconName={iconName} />;
  return (
    <Button {...rowProps} fullWidth justify="start">
      <RowIcon name={iconName} />
      <span className="__content">
        <RowTexts description={description}>
          <span className="__titleGroup">
            <span className="__title oui-truncate">{title}</span>
            {titleBadge && (
              <>
                {" "}
                <Badge size="medium" variant={titleBadge.variant ?? "neutral"}>
                  {titleBadge.text}
                </Badge>
              </>
            )}
          </span>
        </RowTexts>
      </span>
      {content}
    </Button>
  );
}

/** The number 0 is a description like any other. */
export function isShown(description: ReactNode): boolean {
  // Rows ask this both for their class name and for the texts, so the two agree.
  return description !== undefined && description !== null && description !== false && description !== "";
}

/** A collapsed panel shows a row's icon alone, and rows without one not at all. */
export function CollapsedRow({ iconName, ...props }: ButtonProps & { iconName?: IconName }) {
  if (!iconName) return null;
  return (
    <Button {...props}>
      <Icon name={iconName} size="small" />
    </Button>
  );
}

/** A narrow panel leaves the width to the texts. */
export function RowIcon({ name }: { name?: IconName }) {
  const { size } = useSidePanelContext();
  // With the panel's default widths the icon is gone from 200 to 250 px and back above that.
  // Collapsed rows do not come through here and keep theirs.
  if (!name || size === "min" || size === "tiny") return null;
  return <Icon name={name} size="small" />;
}

/** The title, with the description under it when there is one. */
export function RowTexts({ children, description }: { children: ReactNode; description?: ReactNode }) {
  if (!isShown(description)) return children;
  // The space keeps the two apart in the button's text, which reads "Terms 0" and not "Terms0".
  return (
    <span className="__textGroup">
      {children} <span className="__description oui-truncate">{description}</span>
    </span>
  );
}
