/*
 * Joins a field wrapper and a react-select box. The root puts the field's settings into a context;
 * the input reads them there and turns them into the library's props, together with those of its
 * own caller. The library's look is switched off, and class names chosen from the field's state
 * take its place. With `loadOptions` the same props go to the asynchronous box instead of the
 * plain one.
 */
import { type Ref, useId } from "react";
import ReactSelect, {
  type AriaLiveMessages,
  type Props as BoxProps,
  type ClassNamesConfig,
  type GroupBase,
  type SelectComponentsConfig,
  type SelectInstance,
} from "react-select";
import AsyncSelect from "react-select/async";
import { SIZE_CLASSES } from "../button/Button";
import { cn, cva } from "../classNames";
import { useDialogFloatingLayer } from "../dialog/layer";
import { type FieldContextValue, SelectContext, useSelectContext } from "../textfield/fieldContext";
import type { FieldRootProps } from "../textfield/Textfield";
import {
  SelectClearIndicator,
  SelectContainer,
  SelectDropdownIndicator,
  SelectLoadingIndicator,
  SelectLoadingMessage,
  SelectSearchInput,
  SelectTag,
} from "./parts";

const selectVariants = cva("Select", { variants: { size: SIZE_CLASSES } });

/**
 * Whatever is not children, ref or test id becomes the context value, and the same object picks
 * the size class.
 */
function SelectRoot({ children, ref, "data-testid": testId, ...field }: FieldRootProps) {
  return (
    <SelectContext value={field}>
      <div ref={ref} data-oui-component="Select" data-testid={testId} className={selectVariants(field)}>
        {children}
      </div>
    </SelectContext>
  );
}

export interface SelectInputProps<Option, IsMulti extends boolean> extends BoxProps<Option, IsMulti> {
  /** Loads the options for a search text, the first ones at once. */
  loadOptions?: (search: string) => Promise<readonly Option[]>;
  /** Shows a long value on several lines instead of cutting it. */
  wrapsText?: boolean;
  ref?: Ref<SelectInstance<Option, IsMulti>>;
  "data-testid"?: string;
}

function SelectInput<Option, IsMulti extends boolean = false>(props: SelectInputProps<Option, IsMulti>) {
  const { loadOptions, wrapsText, ...callerProps } = props;
  const field = useSelectContext();
  // Used only when neither the caller nor the field gives an id, but a hook has to run on each
  // render.
  const generatedId = useId();

  // The order decides who wins. A caller can replace the live messages, which stand before the
  // spread, but not the input's id, the disabled state, the parts or the class names, which stand
  // after it. The caller's `styles` hold unless `wrapsText` is set.
  const boxProps = {
    ariaLiveMessages: spokenByName,
    ...callerProps,
    instanceId: props.instanceId ?? field.id ?? generatedId,
    inputId: field.id,
    unstyled: true,
    ...(wrapsText && { styles: wrapping }),
    isDisabled: field.disabled ?? false,
    components: boxParts as SelectComponentsConfig<Option, IsMulti, GroupBase<Option>>,
    classNames: boxClassNames<Option, IsMulti>(field),
    ...useDialogMenu(callerProps),
  };
  if (loadOptions) return <AsyncSelect {...boxProps} loadOptions={loadOptions} defaultOptions />;
  return <ReactSelect {...boxProps} />;
}

// Given here because the library's own rule would win over the style sheet's.
const wrapping = { singleValue: (given: object) => ({ ...given, whiteSpace: "normal" as const }) };

/** A screen reader hears the options' own words: the library's sentences around them are English. */
const spokenByName: AriaLiveMessages<unknown, boolean, GroupBase<unknown>> = {
  guidance: () => "",
  // Without a single label the list is read out: "A" and "B" become "A, B".
  onChange: ({ label, labels }) => label || labels.join(", "),
  // An option in the menu is spoken on Apple devices only, a focused chosen value on the others
  // too.
  onFocus: ({ label = "", context, isAppleDevice }) => (context === "value" || isAppleDevice ? label : ""),
  onFilter: () => "",
};

/**
 * Kept outside the component so that the parts stay the same between renders. New ones each time
 * would be mounted afresh, and the search input would lose its focus.
 */
const boxParts = {
  SelectContainer,
  DropdownIndicator: SelectDropdownIndicator,
  ClearIndicator: SelectClearIndicator,
  MultiValue: SelectTag,
  LoadingIndicator: SelectLoadingIndicator,
  LoadingMessage: SelectLoadingMessage,
  Input: SelectSearchInput,
};

type MenuSettings = Pick<BoxProps, "menuPortalTarget" | "menuPosition" | "menuPlacement">;

/** Inside a dialog the menu opens into the dialog's floating layer: the panel would cut it off. */
function useDialogMenu({ menuPortalTarget, menuPosition, menuPlacement }: MenuSettings) {
  const floatingLayer = useDialogFloatingLayer();
  // Spreading undefined adds nothing, so the caller's own menu settings stand. A caller's portal
  // target also wins over the dialog's layer.
  if (!floatingLayer || menuPortalTarget) return undefined;
  // This is spread after the caller's props, so a given position or placement must be carried over
  // here: "top" stays "top", and a missing placement becomes "auto".
  return {
    menuPortalTarget: floatingLayer,
    menuPosition: menuPosition ?? ("fixed" as const),
    menuPlacement: menuPlacement ?? ("auto" as const),
  };
}

function boxClassNames<Option, IsMulti extends boolean>(
  field: FieldContextValue,
): ClassNamesConfig<Option, IsMulti, GroupBase<Option>> {
  const { size = "medium", isError, isSuccess, disabled } = field;
  return {
    container: () => cn("SelectInput", isError && "is-error", isSuccess && "is-success", disabled && "is-disabled"),
    control: ({ isFocused }) => cn("__control", SIZE_CLASSES[size], isFocused && "is-focused"),
    valueContainer: () => "__value-container as-body-default",
    placeholder: () => "__placeholder",
    singleValue: () => "__single-value",
    multiValue: () => "__multi-value",
    indicatorsContainer: () => "SelectIndicator",
    indicatorSeparator: () => "with-separator",
    menuPortal: () => "SelectInputMenuPortal",
    menu: () => "__content has-shadow-m",
    menuList: () => "__options",
    // Selected goes before focused, and focused before disabled: an option that is both selected
    // and focused gets `as-selected` alone.
    option: ({ isSelected, isFocused, isDisabled }) =>
      cn("__option", isSelected ? "as-selected" : isFocused ? "as-focused" : isDisabled && "as-disabled"),
  };
}

/** A select field: `Root` around `Input`. A caption with the field's id and "-caption" describes it. */
export const Select = { Root: SelectRoot, Input: SelectInput };
