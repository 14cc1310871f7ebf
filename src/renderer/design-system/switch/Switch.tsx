/*
 * Renders a switch with an optional label, either as the Radix control or, when it is read-only,
 * as plain spans with the same classes. Both forms carry the same id, and the visible label points
 * to it through htmlFor.
 */
import { Switch as Primitive } from "radix-ui";
import { type ComponentPropsWithRef, type ReactNode, useId } from "react";
import { cva } from "../classNames";

const switchVariants = cva("Switch", { variants: { disabled: { true: "is-disabled" } } });

export interface SwitchProps extends ComponentPropsWithRef<typeof Primitive.Root> {
  label?: ReactNode;
  /** Without it the label names the switch for assistive technology only. */
  showLabel?: boolean;
  /** Only shows the state; it can then stand inside another control. */
  readOnly?: boolean;
  "data-testid"?: string;
}

export function Switch({ label, showLabel = true, readOnly = false, ...props }: SwitchProps) {
  const generatedId = useId();
  // These are read without being taken out of props, so disabled and required still reach the
  // control through the spread. The generated id stands in when the caller gives none.
  const { id = generatedId, disabled, required } = props;
  // An aria-label has to be a string, so a hidden label of another kind gives no name. An
  // aria-label among the props is spread later and wins over this one.
  const hiddenLabel = !showLabel && typeof label === "string" ? label : undefined;
  const className = switchVariants({ disabled });

  return (
    <span className="Switch__container" data-oui-component="Switch">
      {readOnly ? (
        <ReadOnlySwitch {...props} id={id} className={className} />
      ) : (
        <Primitive.Root aria-label={hiddenLabel} {...props} id={id} className={className}>
          <Primitive.Thumb className="__thumb" />
        </Primitive.Root>
      )}
      {showLabel && label && (
        <SwitchLabel htmlFor={id} required={required}>
          {label}
        </SwitchLabel>
      )}
    </span>
  );
}

/** The look of a switch without its behaviour: no handler, no role, no state of a button. */
function ReadOnlySwitch({ checked, defaultChecked, id, className, ...props }: SwitchProps) {
  // With checked given, defaultChecked is ignored; with neither, the switch shows as unchecked.
  const state = (checked ?? defaultChecked) ? "checked" : "unchecked";
  // Of the remaining props only the test id and the ref are passed on, which is what keeps a
  // caller's handlers off the span.
  return (
    <span
      role="presentation"
      id={id}
      className={className}
      data-state={state}
      data-testid={props["data-testid"]}
      ref={props.ref as React.Ref<HTMLSpanElement>}
    >
      <span className="__thumb" data-state={state} />
    </span>
  );
}

interface SwitchLabelProps {
  htmlFor: string;
  required?: boolean;
  children: ReactNode;
}

export function SwitchLabel({ htmlFor, required, children }: SwitchLabelProps) {
  return (
    <label htmlFor={htmlFor} className="__label">
      {children}
      {required && <span className="__required">*</span>}
    </label>
  );
}
