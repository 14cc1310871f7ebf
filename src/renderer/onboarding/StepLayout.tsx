import type { MouseEvent, ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { Button, Text } from "../design-system";

/** The two ways out of a step. The first one has no way back. */
export interface StepMoves {
  onContinue: () => void;
  onBack?: () => void;
}

interface StepLayoutProps {
  onBack?: () => void;
  /** The step's own buttons. */
  nav?: ReactNode;
  children: ReactNode;
}

/** The frame of every step: its content scrolls by itself, its buttons always stay in sight. */
export function StepLayout({ onBack, nav, children }: StepLayoutProps) {
  const { t } = useTranslation();
  return (
    <div className="flex min-h-0 w-full max-w-lg flex-1 flex-col gap-4">
      {/* The padding is for the rings around selected and focused cards, which would be cut off. */}
      <div className="-m-1 flex min-h-0 flex-1 flex-col gap-6 overflow-y-auto p-1">{children}</div>
      {(onBack || nav) && (
        <div className="flex shrink-0 items-center gap-2" onClickCapture={dropSecondClick}>
          {onBack && <Button onClick={onBack}>{t("onboarding.stepLayout.back")}</Button>}
          <div className="ms-auto flex gap-2">{nav}</div>
        </div>
      )}
    </div>
  );
}

/** A click brings the next button under the pointer: a double click must not answer that, too, least of all a consent. */
function dropSecondClick(event: MouseEvent): void {
  if (event.detail > 1) event.stopPropagation();
}

const takeFocus = (heading: HTMLElement | null) => heading?.focus({ preventScroll: true });

/** Takes the focus when its step comes: keyboards and screen readers go on from here, not from the top of the page. */
export const StepHeading = ({ children }: { children: ReactNode }) => (
  <Text as="h1" variant="heading-3" ref={takeFocus} tabIndex={-1} className="outline-none">
    {children}
  </Text>
);
