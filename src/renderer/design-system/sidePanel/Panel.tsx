/*
 * Renders the panel's frame and the sections in it. The panel reduces its width to a named size
 * and shares that through the context, along with the active section's name, the height limit and
 * whether it is expanded. Sections, groups and rows read it there instead of getting it through
 * props.
 */
import { type ReactNode, type Ref, useMemo } from "react";
import { cn } from "../classNames";
import { panelSize, SidePanelContext, useSidePanelContext } from "./context";

export interface SidePanelPanelProps {
  children?: ReactNode;
  /** Height in pixels of the empty block above the children. */
  topSpacing?: number;
  width?: number;
  minWidth?: number;
  maxWidth?: number;
  maxHeight?: number;
  expanded?: boolean;
  /** Up to this width rows leave out what they can do without. */
  reducedContentThreshold?: number;
  activeSectionName?: string;
  ref?: Ref<HTMLDivElement>;
}

export function Panel(props: SidePanelPanelProps) {
  const { children, topSpacing = 0, width = 300, minWidth = 200, maxWidth = 450, maxHeight, expanded = true } = props;
  const { reducedContentThreshold = 250, activeSectionName = "", ref } = props;
  // The exact limits count before the threshold. With the defaults 200 is "min", 250 "tiny", 251
  // "custom" and 450 "max".
  const size = panelSize({ width, minWidth, maxWidth, reducedContentThreshold });
  // A change from 300 to 301 px leaves the size "custom" and so keeps the same object: the width
  // alone does not make the context's readers render again.
  const value = useMemo(
    () => ({ size, activeSectionName, maxHeight, expanded }),
    [size, activeSectionName, maxHeight, expanded],
  );
  return (
    <SidePanelContext value={value}>
      <div
        ref={ref}
        className="SidePanel"
        data-testid="side-panel"
        style={expanded ? { width, minWidth, maxWidth } : undefined}
      >
        <div className="__content">
          <div style={{ height: topSpacing }} />
          <div className="__children">{children}</div>
        </div>
      </div>
    </SidePanelContext>
  );
}

export interface SidePanelSectionProps {
  sectionName: string;
  withPadding?: boolean;
  allowScrolling?: boolean;
  children?: ReactNode;
  ref?: Ref<HTMLDivElement>;
  "data-testid"?: string;
}

/** Shown while it is the panel's active section. */
export function Section(props: SidePanelSectionProps) {
  const { sectionName, withPadding = true, allowScrolling = false, children, ...elementProps } = props;
  const { activeSectionName, maxHeight } = useSidePanelContext();
  // An inactive section is taken out of the page, so state held inside its children is lost when
  // the sections change.
  if (sectionName !== activeSectionName) return null;
  return (
    <div
      {...elementProps}
      className={cn("SidePanelSection", withPadding && "as-with-padding", allowScrolling && "as-allow-scrolling")}
      style={{ maxHeight }}
    >
      {children}
    </div>
  );
}
