/*
 * Puts a heading over a set of rows and, in the grouped variant, names the set for screen readers.
 * The heading is a divider while the panel is collapsed, and otherwise plain text or text with an
 * icon or an information button. Without a title there is neither a heading nor a group role.
 */
import { type ReactNode, type Ref, useId } from "react";
import { cn } from "../classNames";
import { Icon } from "../icon/Icon";
import { Spacer } from "../spacer/Spacer";
import { Divider } from "../text/Divider";
import { Tooltip } from "../tooltip/Tooltip";
import { useSidePanelContext } from "./context";

export interface SidePanelItemGroupProps {
  title?: string;
  variant?: "default" | "grouped";
  headerIcon?: ReactNode;
  /** An explanation behind an information button beside the title. */
  titleTooltip?: ReactNode;
  children?: ReactNode;
  ref?: Ref<HTMLDivElement>;
  "data-testid"?: string;
}

/** A titled group of rows. */
export function ItemGroup(props: SidePanelItemGroupProps) {
  const { title, variant = "default", headerIcon, titleTooltip, children, ...elementProps } = props;
  const { expanded } = useSidePanelContext();
  const titleId = useId();
  const isGrouped = variant === "grouped";
  // A grouped variant takes the richer heading even without accessories, because only that one
  // carries the id by which the group is named.
  const isPlain = !isGrouped && !headerIcon && !titleTooltip;
  // A collapsed panel does not render the heading's text, so a reference to its id would lead
  // nowhere; the title itself becomes the label.
  const naming = expanded ? { "aria-labelledby": titleId } : { "aria-label": title };

  return (
    <div {...elementProps} className={cn("SidePanelItemGroup", isGrouped && "as-grouped")}>
      {title && !expanded && (
        <Spacer paddingBlock={8} paddingInline={0}>
          <Divider noMargin />
        </Spacer>
      )}
      {title && expanded && isPlain && <div className="__title -font-size-sm">{title}</div>}
      {title && expanded && !isPlain && (
        <div className="__title -font-size-sm with-accessories">
          {headerIcon && (
            <span className="__title-icon" aria-hidden>
              {headerIcon}
            </span>
          )}
          <span className="__title-text" id={titleId}>
            {title}
          </span>
          {titleTooltip && <TitleTooltip title={title} content={titleTooltip} />}
        </div>
      )}
      <div className="__children" {...(isGrouped && title && { role: "group", ...naming })}>
        {children}
      </div>
    </div>
  );
}

/**
 * The icon alone says nothing of the subject, so the group's title names the button.
 */
function TitleTooltip({ title, content }: { title: string; content: ReactNode }) {
  return (
    <Tooltip content={content} side="inline-start">
      <button type="button" className="__title-tooltip-button" aria-label={title}>
        <Icon name="InformationCircle" size="tiny" />
      </button>
    </Tooltip>
  );
}
