/*
 * Joins the parts of a text field. The root takes the id, size and states once and shares them
 * through context, where the label and the input read them. A part rendered outside the root
 * throws.
 */
import type { ReactNode, Ref } from "react";
import { SIZE_CLASSES } from "../button/Button";
import { cva } from "../classNames";
import { Label, type LabelProps } from "../text/Label";
import { type FieldContextValue, TextfieldContext, useTextfieldContext } from "./fieldContext";
import { TextfieldInput } from "./TextfieldInput";

const textfieldVariants = cva("Textfield", { variants: { size: SIZE_CLASSES } });

export interface FieldRootProps extends FieldContextValue {
  children?: ReactNode;
  ref?: Ref<HTMLDivElement>;
  "data-testid"?: string;
}

/**
 * Whatever is not named here becomes the context value. That object is new on each render, so the
 * parts render again whenever the root does.
 */
function TextfieldRoot({ children, ref, "data-testid": testId, ...field }: FieldRootProps) {
  return (
    <TextfieldContext value={field}>
      <div ref={ref} data-oui-component="Textfield" data-testid={testId} className={textfieldVariants(field)}>
        {children}
      </div>
    </TextfieldContext>
  );
}

/**
 * The omitted props are filled from the context, which ties the label to the field's id.
 */
function TextfieldLabel(props: Omit<LabelProps, "size" | "htmlFor" | "required">) {
  const { id, size, required } = useTextfieldContext();
  return <Label {...props} htmlFor={id} size={size === "small" ? "small" : "medium"} required={required} />;
}

/** A text field: `Root` around `Label` and `Input`. A caption with the field's id and "-caption" describes it. */
export const Textfield = { Root: TextfieldRoot, Label: TextfieldLabel, Input: TextfieldInput };
