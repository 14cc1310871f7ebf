import "./styles/index.css";

export { Alert, type AlertProps } from "./alert/Alert";
export { type Action, ActionFooter, renderActionButton } from "./alert/actions";
export { Avatar } from "./avatar/Avatar";
export { Badge, type BadgeProps } from "./badge/Badge";
export { Button, type ButtonProps, SIZE_CLASSES } from "./button/Button";
export { LoadingIndicator } from "./button/LoadingIndicator";
export { Checkbox, type CheckboxProps } from "./checkbox/Checkbox";
export { type ClassValue, cn, cva, cx } from "./classNames";
export { Dialog } from "./dialog/Dialog";
export { DialogContent, type DialogContentProps } from "./dialog/DialogContent";
export { useDialogFloatingLayer, useDialogTopLayer, useFloatingZIndex } from "./dialog/layer";
export { DialogBody, DialogClose, DialogHeaderImage, DialogOverlay } from "./dialog/parts";
export type { IconName } from "./icon/artwork";
export { Icon, type IconProps } from "./icon/Icon";
export { LineIcon } from "./icon/LineIcon";
export {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuGroup,
  DropdownMenuLabel,
  DropdownMenuSeparator,
  DropdownMenuTrigger,
} from "./menu/DropdownMenu";
export {
  DropdownMenuCheckboxItem,
  DropdownMenuItem,
  DropdownMenuItemGroup,
  DropdownMenuRadioGroup,
  DropdownMenuRadioItem,
} from "./menu/items";
export { Popover, PopoverAnchor, PopoverContent, type PopoverContentProps } from "./popover/Popover";
export { PopoverClose } from "./popover/parts";
export { type ColorScheme, type ColorSchemeChoice, useTheme } from "./provider/colorScheme";
export { useDesignSystem } from "./provider/context";
export { DesignSystemProvider, type DesignSystemProviderProps } from "./provider/DesignSystemProvider";
export { logicalSideToPhysical, type Side } from "./provider/direction";
export { type ElementSize, useResizeObserver } from "./resizeObserver/useResizeObserver";
export { Select } from "./select/Select";
export { type PanelSize, useSidePanelContext } from "./sidePanel/context";
export { SidePanel } from "./sidePanel/SidePanel";
export { Spacer, type SpacerProps } from "./spacer/Spacer";
export { Switch, type SwitchProps } from "./switch/Switch";
export { Tabs } from "./tabs/Tabs";
export { Caption } from "./text/Caption";
export { Divider } from "./text/Divider";
export { Label } from "./text/Label";
export { Tag } from "./text/Tag";
export { Text } from "./text/Text";
export { useSelectContext, useTextfieldContext } from "./textfield/fieldContext";
export { Textfield } from "./textfield/Textfield";
export { Toaster, toast } from "./toaster/Toaster";
export { ToggleGroup, type ToggleGroupProps } from "./toggleGroup/ToggleGroup";
export { Tooltip, TooltipContent } from "./tooltip/Tooltip";
export { Waveform } from "./waveform/Waveform";
