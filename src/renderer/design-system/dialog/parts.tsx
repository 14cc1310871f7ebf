import { Dialog as Primitive } from "radix-ui";
import type { ComponentPropsWithRef, ReactNode } from "react";
import { type Action, ActionFooter, type ActionFooterProps } from "../alert/actions";
import { Button } from "../button/Button";
import { cn } from "../classNames";
import { Icon } from "../icon/Icon";

export interface DialogBodyProps extends ComponentPropsWithRef<"div"> {
  /** Lets the content reach the panel's sides. */
  bleed?: boolean;
  "data-testid"?: string;
}

/** For callers that build their own body. */
export function DialogBody({ bleed = false, className, ...props }: DialogBodyProps) {
  return (
    <div data-oui-component="DialogBody" {...props} className={cn("DialogBody", bleed && "is-bleed", className)} />
  );
}

/** A picture or video across the top of the panel. */
export function DialogHeaderImage({ children, className, ...props }: ComponentPropsWithRef<"div">) {
  return (
    <div data-oui-component="DialogHeaderImage" {...props} className={cn("DialogHeaderImage", className)}>
      <div className="__content">{children}</div>
    </div>
  );
}

/** Lends the closing behaviour to its one child element. */
export function DialogClose({ asChild = true, ...props }: ComponentPropsWithRef<typeof Primitive.Close>) {
  return <Primitive.Close asChild={asChild} {...props} />;
}

export interface DialogOverlayProps extends ComponentPropsWithRef<typeof Primitive.Overlay> {
  isTransparent?: boolean;
}

export function DialogOverlay({ isTransparent = false, ...props }: DialogOverlayProps) {
  return <Primitive.Overlay {...props} className={cn("DialogOverlay", isTransparent && "is-transparent")} />;
}

export interface DialogHeaderProps {
  title?: ReactNode;
  titleId: string;
  subtitle?: ReactNode;
  image?: string;
  imgAlt?: string;
  headerAction?: Action;
  a11yDescription?: string;
}

export function DialogHeader(props: DialogHeaderProps) {
  const { title, titleId, subtitle, image, imgAlt, headerAction, a11yDescription } = props;
  const titleLabel = title && (
    <div className="__title-label" id={titleId}>
      <Primitive.Title className="__title">{title}</Primitive.Title>
    </div>
  );
  const description = a11yDescription && (
    <div className="sr-only">
      <Primitive.Description>{a11yDescription}</Primitive.Description>
    </div>
  );
  if (image) {
    return (
      <div className="DialogHeader with-image">
        <img src={image} alt={imgAlt ?? ""} />
        {titleLabel}
        {description}
      </div>
    );
  }
  return (
    <div className="DialogHeader">
      <div className="__content">
        {headerAction && <HeaderAction {...headerAction} />}
        <div className="__content-title">
          {titleLabel}
          {subtitle && <h3 className="__subtitle">{subtitle}</h3>}
        </div>
      </div>
      {description}
    </div>
  );
}

function HeaderAction({ name, label, accessibleName, position, isCloseAction, ...buttonProps }: Action) {
  return (
    <Button variant="ghost" size="small" {...buttonProps}>
      {name && <Icon name={name} size="small" accessibleName={accessibleName} />}
      {label}
    </Button>
  );
}

export function DialogFooter(props: ActionFooterProps) {
  return (
    <ActionFooter {...props} className="DialogFooter" renderClose={(button) => <DialogClose>{button}</DialogClose>} />
  );
}

export interface DialogCloseButtonProps {
  ariaLabel: string;
  /** A ghost button would vanish on a picture. */
  isOnPicture: boolean;
  onClose?: () => void;
  testId?: string;
}

export function DialogCloseButton({ ariaLabel, isOnPicture, onClose, testId }: DialogCloseButtonProps) {
  return (
    <div className="DialogCloseButton">
      <DialogClose>
        <Button
          variant={isOnPicture ? "basic" : "ghost"}
          size="small"
          aria-label={ariaLabel}
          data-testid={testId}
          onClick={() => onClose?.()}
        >
          <Icon name="XMark" size="small" />
        </Button>
      </DialogClose>
    </div>
  );
}
