import "./styles/floating.css";

/** The part of the design system that the floating pages use. All of it would take each of them twice the memory. */
export { Button } from "./button/Button";
export { Icon } from "./icon/Icon";
export type { ColorScheme } from "./provider/colorScheme";
export { DesignSystemProvider } from "./provider/DesignSystemProvider";
export { Tooltip } from "./tooltip/Tooltip";
export { Waveform } from "./waveform/Waveform";
