/*
 * Creates a React context for field values and a hook that checks them through insideRoot.
 */
import { createContext, useContext } from "react";
import { type FieldContextValue, insideRoot } from "./fieldContext";

export const TextfieldContext = createContext<FieldContextValue | null>(null);

export const useTextfieldContext = () => insideRoot(useContext(TextfieldContext), "Textfield");
