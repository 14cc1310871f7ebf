import { Tooltip as Primitive } from "radix-ui";
import { type CSSProperties, isValidElement, type ReactNode } from "react";
import { type Side, usePhysicalSide } from "../provider/direction";

export interface TooltipContentProps {
  children?: ReactNode;
  /** Where the tooltip is rendered; the end of the document when absent. */
  container?: HTMLElement | null;
  side?: Side;
  align?: "start" | "center" | "end";
  /** Distance from the trigger in pixels. */
  spacing?: number;
  /** Pixels, or a CSS length. */
  maxWidth?: number | string;
  "data-testid"?: string;
}

export interface TooltipProps extends Omit<TooltipContentProps, "children"> {
  /** The element that opens the tooltip. A disabled control takes no pointer: put an element of its own around it. */
  children?: ReactNode;
  content?: ReactNode;
  open?: boolean;
  onOpenChange?: (open: boolean) => void;
  /** Marks the trigger as text that has an explanation. */
  isHelpText?: boolean;
  /** Milliseconds before the tooltip opens. */
  delay?: number;
}

export function Tooltip({ children, content, open, onOpenChange, isHelpText, delay, ...contentProps }: TooltipProps) {
  return (
    <Primitive.Root open={open} onOpenChange={onOpenChange} delayDuration={delay}>
      <TooltipTrigger isHelpText={isHelpText}>{children}</TooltipTrigger>
      <TooltipContent {...contentProps}>{content}</TooltipContent>
    </Primitive.Root>
  );
}

function TooltipTrigger({ isHelpText, children }: Pick<TooltipProps, "isHelpText" | "children">) {
  if (!isHelpText && isValidElement(children)) return <Primitive.Trigger asChild>{children}</Primitive.Trigger>;
  return (
    <Primitive.Trigger type="button" className="TooltipTrigger as-help-text">
      {children}
    </Primitive.Trigger>
  );
}

export function TooltipContent(props: TooltipContentProps) {
  const { children, container, side, align, spacing, maxWidth, "data-testid": testId } = props;
  const width = typeof maxWidth === "number" ? `${maxWidth}px` : maxWidth;
  return (
    <Primitive.Portal container={container}>
      <div
        className="Tooltip"
        data-oui-component="Tooltip"
        style={width ? ({ "--tooltip-max-inline-size": width } as CSSProperties) : undefined}
      >
        <Primitive.Content
          className="__content"
          data-testid={testId}
          side={usePhysicalSide(side)}
          align={align}
          sideOffset={spacing}
        >
          {children}
          <Primitive.Arrow className="__arrow" />
        </Primitive.Content>
      </div>
    </Primitive.Portal>
  );
}
