import { DropdownMenu as Primitive } from "radix-ui";
import type { ComponentPropsWithRef } from "react";
import { Button, type ButtonProps } from "../button/Button";
import { floatingStyle, useFloatingZIndex } from "../dialog/layer";
import { Icon } from "../icon/Icon";
import { type Side, usePhysicalSide } from "../provider/direction";
import { Spacer, type SpacerProps } from "../spacer/Spacer";
import { MenuOpenContext, useMenuOpen, useOpenState } from "./openState";

export type DropdownMenuProps = ComponentPropsWithRef<typeof Primitive.Root>;

/** A menu that opens from its trigger. */
export function DropdownMenu({ open, defaultOpen = false, onOpenChange, ...props }: DropdownMenuProps) {
  const [isOpen, setOpen] = useOpenState(open, defaultOpen, onOpenChange);
  return (
    <MenuOpenContext value={isOpen}>
      <Primitive.Root {...props} open={isOpen} onOpenChange={setOpen} />
    </MenuOpenContext>
  );
}

export interface DropdownMenuTriggerProps extends ButtonProps {
  /** The child is the trigger, and carries its own state such as disabled. */
  asChild?: boolean;
}

export function DropdownMenuTrigger({ asChild, children, ref, ...props }: DropdownMenuTriggerProps) {
  const isOpen = useMenuOpen();
  return (
    <span className="DropdownMenu __trigger">
      {asChild ? (
        <Primitive.Trigger asChild ref={ref}>
          {children}
        </Primitive.Trigger>
      ) : (
        <Primitive.Trigger asChild ref={ref} disabled={props.disabled || props.isDisabled}>
          <Button {...props} isActive={isOpen}>
            {children}
            <Icon name={isOpen ? "ChevronUp" : "ChevronDown"} />
          </Button>
        </Primitive.Trigger>
      )}
    </span>
  );
}

export interface DropdownMenuContentProps
  extends Omit<ComponentPropsWithRef<typeof Primitive.Content>, "side" | "sideOffset" | "className" | "style">,
    Pick<SpacerProps, "padding" | "paddingInline" | "paddingBlock"> {
  side?: Side;
}

export function DropdownMenuContent(props: DropdownMenuContentProps) {
  const { side, padding, paddingInline = padding ?? 0, paddingBlock = padding ?? 4, children, ...contentProps } = props;
  return (
    <Primitive.Portal>
      <Primitive.Content
        {...contentProps}
        data-oui-component="DropdownMenu"
        className="DropdownMenu __content has-shadow-m as-body-small as-full-width"
        side={usePhysicalSide(side)}
        sideOffset={8}
        style={floatingStyle(useFloatingZIndex())}
      >
        <Spacer role="presentation" paddingInline={paddingInline} paddingBlock={paddingBlock}>
          {children}
        </Spacer>
      </Primitive.Content>
    </Primitive.Portal>
  );
}

export function DropdownMenuLabel(props: ComponentPropsWithRef<typeof Primitive.Label>) {
  return <Primitive.Label {...props} className="DropdownMenu __label as-body-xsmall" />;
}

export function DropdownMenuSeparator(props: ComponentPropsWithRef<typeof Primitive.Separator>) {
  return <Primitive.Separator {...props} className="DropdownMenu __separator" />;
}

export const DropdownMenuGroup = Primitive.Group;
