/*
 * Supplies the pieces a popover panel is built from: a header with a title and either a picture or
 * an icon, a footer with one or two buttons, and a wrapper that makes a button close the panel.
 * The footer turns each action description into a button through `renderAction`, which adds the
 * closing wrapper on request. Nothing here holds state; closing goes through the popover
 * primitive, so `PopoverClose` must be rendered inside a popover.
 */
import { Popover as Primitive } from "radix-ui";
import type { ComponentPropsWithRef, ReactElement, ReactNode } from "react";
import type { Action } from "../alert/actions";
import { Button } from "../button/Button";
import type { IconName } from "../icon/artwork";
import { Icon } from "../icon/Icon";

export type PopoverAction = Omit<Action, "position">;

/** Lends the closing behaviour to its one child element. */
export function PopoverClose({ asChild = true, ...props }: ComponentPropsWithRef<typeof Primitive.Close>) {
  // With `asChild` the primitive merges its click handler into the child instead of rendering a
  // button of its own, which avoids a button nested in a button.
  return <Primitive.Close asChild={asChild} {...props} />;
}

export function renderAction({
  label,
  name,
  accessibleName,
  isCloseAction,
  ...buttonProps
}: PopoverAction): ReactElement {
  const button = (
    <Button {...buttonProps}>
      {name && <Icon name={name} size="small" accessibleName={accessibleName} />}
      {label}
    </Button>
  );
  return isCloseAction ? <PopoverClose>{button}</PopoverClose> : button;
}

export interface PopoverHeaderProps {
  title?: ReactNode;
  /**
   * Must equal the id that the panel names in `aria-labelledby`.
   */
  titleId?: string;
  image?: string;
  imageAlt?: string;
  imageAspectRatio?: string;
  /** An icon before the title; not shown with a picture. */
  name?: IconName;
  accessibleName?: string;
}

export function PopoverHeader(props: PopoverHeaderProps) {
  const { title, titleId, image, imageAlt, imageAspectRatio = "16/9", name, accessibleName } = props;
  const heading = title && (
    <h2 id={titleId} className="__title">
      {title}
    </h2>
  );
  // Returns before the icon is considered, so `name` and `accessibleName` have no effect when
  // there is a picture.
  if (image) {
    return (
      <div className="PopoverHeader with-image">
        <div className="__image-container" style={{ aspectRatio: imageAspectRatio }}>
          <img className="__image" src={image} alt={imageAlt ?? ""} />
        </div>
        {heading}
      </div>
    );
  }
  return (
    <div className="PopoverHeader">
      <div className="__title-container">
        {name && <Icon name={name} size="small" accessibleName={accessibleName} />}
        {heading}
      </div>
    </div>
  );
}

export interface PopoverFooterProps extends ComponentPropsWithRef<"div"> {
  primaryAction?: PopoverAction;
  secondaryAction?: PopoverAction;
  "data-testid"?: string;
}

export function PopoverFooter({ primaryAction, secondaryAction, ...props }: PopoverFooterProps) {
  // A secondary action given alone is not shown.
  if (!primaryAction) return null;
  return (
    <div {...props} className="PopoverFooter">
      {secondaryAction && renderAction(secondaryAction)}
      {renderAction(primaryAction)}
    </div>
  );
}
