import { DropdownMenu as Primitive } from "radix-ui";
import { type ComponentPropsWithRef, type MouseEvent, type ReactNode, useEffect, useId, useRef } from "react";
import { cva } from "../classNames";
import { Icon } from "../icon/Icon";

const itemVariants = cva("DropdownMenu", {
  variants: {
    part: { item: "__item", checkbox: "__checkbox-item", radio: "__radio-item" },
    readOnly: { true: "is-readonly" },
  },
});

const groupVariants = cva("DropdownMenu __group", {
  variants: { variant: { default: "", muted: "as-muted", danger: "as-danger" } },
});

interface ItemOwnProps {
  title?: ReactNode;
  children?: ReactNode;
  /** The item can be read but not chosen; its description tells why. */
  readOnly?: boolean;
  description?: string;
}

type ItemProps<Props> = ItemOwnProps & Omit<Props, keyof ItemOwnProps>;

/** What every kind of item does with its description and its read-only state. */
function useItem({ readOnly, description }: ItemOwnProps) {
  const descriptionId = useId();
  if (!readOnly) return { itemProps: { "aria-description": description }, hiddenDescription: null };
  const itemProps = {
    "aria-disabled": true,
    "aria-describedby": description && descriptionId,
    title: description,
    // Cancelling the selection alone would keep the menu open and still change a checkbox or a radio group.
    onClick: (event: MouseEvent) => event.preventDefault(),
  };
  const hiddenDescription = description && (
    <span id={descriptionId} className="sr-only" aria-hidden>
      {description}
    </span>
  );
  return { itemProps, hiddenDescription };
}

export type DropdownMenuItemProps = ItemProps<ComponentPropsWithRef<typeof Primitive.Item>>;

export function DropdownMenuItem({ title, children, readOnly, description, ...props }: DropdownMenuItemProps) {
  const { itemProps, hiddenDescription } = useItem({ readOnly, description });
  return (
    <Primitive.Item {...props} {...itemProps} className={itemVariants({ part: "item", readOnly })}>
      {title && <DropdownMenuItemGroup>{title}</DropdownMenuItemGroup>}
      {children}
      {hiddenDescription}
    </Primitive.Item>
  );
}

export type DropdownMenuCheckboxItemProps = ItemProps<ComponentPropsWithRef<typeof Primitive.CheckboxItem>>;

export function DropdownMenuCheckboxItem(props: DropdownMenuCheckboxItemProps) {
  const { title, children, readOnly, description, ...primitiveProps } = props;
  const { itemProps, hiddenDescription } = useItem({ readOnly, description });
  return (
    <Primitive.CheckboxItem {...primitiveProps} {...itemProps} className={itemVariants({ part: "checkbox", readOnly })}>
      <CheckedContent title={title}>{children}</CheckedContent>
      {hiddenDescription}
    </Primitive.CheckboxItem>
  );
}

export type DropdownMenuRadioItemProps = ItemProps<ComponentPropsWithRef<typeof Primitive.RadioItem>>;

export function DropdownMenuRadioItem(props: DropdownMenuRadioItemProps) {
  const { title, children, readOnly, description, ...primitiveProps } = props;
  const { itemProps, hiddenDescription } = useItem({ readOnly, description });
  return (
    <Primitive.RadioItem {...primitiveProps} {...itemProps} className={itemVariants({ part: "radio", readOnly })}>
      <CheckedContent title={title}>{children}</CheckedContent>
      {hiddenDescription}
    </Primitive.RadioItem>
  );
}

/** The check mark with the title beside it, or with the children when there is no title. */
function CheckedContent({ title, children }: Pick<ItemOwnProps, "title" | "children">) {
  return (
    <>
      <DropdownMenuItemGroup>
        <Primitive.ItemIndicator className="DropdownMenu __indicator">
          <Icon name="Check" size="tiny" />
        </Primitive.ItemIndicator>
        {title || children}
      </DropdownMenuItemGroup>
      {title && children}
    </>
  );
}

export function DropdownMenuRadioGroup(props: ComponentPropsWithRef<typeof Primitive.RadioGroup>) {
  const group = useRef<HTMLDivElement>(null);
  // A long menu opens at what is chosen, for the eye and for the arrow keys.
  useEffect(() => {
    const frame = requestAnimationFrame(() => {
      const chosen = group.current?.querySelector<HTMLElement>('[data-state="checked"]');
      chosen?.scrollIntoView({ block: "center" });
      // Only the keyboard moves the focus into the items by itself, and only for the keyboard is there a ring.
      const focusVisible = group.current?.contains(document.activeElement);
      chosen?.focus({ preventScroll: true, focusVisible });
    });
    return () => cancelAnimationFrame(frame);
  }, []);
  return <Primitive.RadioGroup ref={group} {...props} className="DropdownMenu __radio-group" />;
}

export interface DropdownMenuItemGroupProps {
  variant?: "default" | "muted" | "danger";
  children?: ReactNode;
  "data-testid"?: string;
}

/** Things that stand together inside an item. */
export function DropdownMenuItemGroup({ variant = "default", ...props }: DropdownMenuItemGroupProps) {
  return <span {...props} className={groupVariants({ variant })} />;
}
