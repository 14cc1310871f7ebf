import { createContext, useContext } from "react";

/** What the parts of one field share. */
export interface FieldContextValue {
  id?: string;
  size?: "small" | "medium";
  disabled?: boolean;
  isError?: boolean;
  isSuccess?: boolean;
  required?: boolean;
}

export const TextfieldContext = createContext<FieldContextValue | null>(null);
export const SelectContext = createContext<FieldContextValue | null>(null);

export const useTextfieldContext = () => insideRoot(useContext(TextfieldContext), "Textfield");
export const useSelectContext = () => insideRoot(useContext(SelectContext), "Select");

function insideRoot(value: FieldContextValue | null, family: string): FieldContextValue {
  if (!value) throw new Error(`${family} compound components must be used within ${family}.Root`);
  return value;
}

/** Id of the caption that the caller puts under a field to describe it. */
export const captionId = (fieldId: string | undefined) => fieldId && `${fieldId}-caption`;
