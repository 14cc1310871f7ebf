import { Popover as Primitive } from "radix-ui";
import { type ComponentPropsWithRef, type ReactElement, type ReactNode, type RefObject, useId, useRef } from "react";
import { LoadingIndicator } from "../button/LoadingIndicator";
import { floatingStyle, useFloatingZIndex } from "../dialog/layer";
import { type Side, usePhysicalSide } from "../provider/direction";
import { Spacer, type SpacerProps } from "../spacer/Spacer";
import { type PopoverAction, PopoverFooter, PopoverHeader, type PopoverHeaderProps } from "./parts";

/** A floating panel beside an element; the rest of the page stays usable. */
export const Popover = Primitive.Root;

export interface PopoverAnchorProps {
  children?: ReactElement;
  /** Anchors the panel to an element that stands elsewhere. */
  virtualRef?: RefObject<Element | null>;
  debug?: boolean;
}

export function PopoverAnchor({ children, virtualRef, debug }: PopoverAnchorProps) {
  if (virtualRef) return <Primitive.Anchor virtualRef={virtualRef as RefObject<Element>} />;
  return (
    <Spacer padding={0} debug={debug} debugColor="cyan">
      <Primitive.Anchor asChild className="PopoverAnchor">
        {children}
      </Primitive.Anchor>
    </Spacer>
  );
}

type PanelProps = ComponentPropsWithRef<typeof Primitive.Content>;

export interface PopoverContentProps
  extends Omit<PopoverHeaderProps, "titleId">,
    Pick<PanelProps, "align" | "updatePositionStrategy" | "ref">,
    Pick<PanelProps, "onOpenAutoFocus" | "onCloseAutoFocus" | "onInteractOutside" | "onEscapeKeyDown"> {
  children?: ReactNode;
  side?: Side;
  /** Keeps the panel in the window even when its anchor has left it. */
  isSticky?: boolean;
  withPortal?: boolean;
  /** Where the panel is rendered; the end of the document when absent. */
  container?: HTMLElement | null;
  isLoading?: boolean;
  srLoadingText?: string;
  padding?: SpacerProps["padding"];
  /** Without it there is no footer. */
  primaryAction?: PopoverAction;
  secondaryAction?: PopoverAction;
  "data-testid"?: string;
}

export function PopoverContent(props: PopoverContentProps) {
  const {
    children,
    side = "block-end",
    align = "start",
    isSticky = false,
    withPortal = true,
    container,
    ...others
  } = props;
  const { isLoading, srLoadingText, padding = 16, primaryAction, secondaryAction, ...rest } = others;
  const { title, image, imageAlt, imageAspectRatio, name, accessibleName, ...panelProps } = rest;
  const focusReturn = useFocusReturn(panelProps);

  const titleId = useId();
  const panel = (
    <Primitive.Content
      {...panelProps}
      {...focusReturn}
      aria-labelledby={title && !isLoading ? titleId : undefined}
      aria-label={isLoading ? srLoadingText : undefined}
      data-oui-component="Popover"
      className="PopoverContent has-shadow-m"
      side={usePhysicalSide(side)}
      align={align}
      sideOffset={8}
      avoidCollisions
      sticky={isSticky ? "always" : "partial"}
      style={floatingStyle(useFloatingZIndex())}
    >
      <Spacer padding={padding}>
        {isLoading ? (
          <LoadingState text={srLoadingText} />
        ) : (
          <>
            {(title || image) && (
              <PopoverHeader {...{ title, titleId, image, imageAlt, imageAspectRatio, name, accessibleName }} />
            )}
            {children}
            <PopoverFooter primaryAction={primaryAction} secondaryAction={secondaryAction} />
          </>
        )}
      </Spacer>
    </Primitive.Content>
  );
  return withPortal ? <Primitive.Portal container={container}>{panel}</Primitive.Portal> : panel;
}

/** Gives the focus back to where it was. The library does so only for panels that have a trigger of their own. */
function useFocusReturn({ onOpenAutoFocus, onCloseAutoFocus }: PanelProps): Partial<PanelProps> {
  const before = useRef<Element | null>(null);
  return {
    onOpenAutoFocus(event) {
      before.current = document.activeElement;
      onOpenAutoFocus?.(event);
    },
    onCloseAutoFocus(event) {
      onCloseAutoFocus?.(event);
      // Whoever pressed on something else meanwhile wants to stay there.
      if (event.defaultPrevented || document.activeElement !== document.body) return;
      if (before.current instanceof HTMLElement) before.current.focus();
    },
  };
}

function LoadingState({ text }: { text?: string }) {
  return (
    <div role="status" aria-live="polite" aria-busy="true">
      <LoadingIndicator size="large" />
      {text && <span className="sr-only">{text}</span>}
    </div>
  );
}
