import "./styles/index.css";

export { Alert, type AlertProps } from "./alert/Alert";
export { type Action, ActionFooter, renderActionButton } from "./alert/actions";
export { Badge, type BadgeProps } from "./badge/Badge";
export { Button, type ButtonProps, SIZE_CLASSES } from "./button/Button";
export { LoadingIndicator } from "./button/LoadingIndicator";
export { type ClassValue, cn, cva, cx } from "./classNames";
export type { IconName } from "./icon/artwork";
export { Icon, type IconProps } from "./icon/Icon";
export { LineIcon } from "./icon/LineIcon";
export { type ColorScheme, type ColorSchemeChoice, useTheme } from "./provider/colorScheme";
export { useDesignSystem } from "./provider/context";
export { DesignSystemProvider } from "./provider/DesignSystemProvider";
export { Spacer, type SpacerProps } from "./spacer/Spacer";
export { Caption } from "./text/Caption";
export { Divider } from "./text/Divider";
export { Tag } from "./text/Tag";
export { Text } from "./text/Text";
