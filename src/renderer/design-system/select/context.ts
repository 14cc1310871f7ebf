/*
 * Holds a context for a select field's settings, null where no provider surrounds the reader.
 */
import { createContext, useContext } from "react";
import { type FieldContextValue, insideRoot } from "../textfield/fieldContext";

export const SelectContext = createContext<FieldContextValue | null>(null);

export const useSelectContext = () => insideRoot(useContext(SelectContext), "Select");
