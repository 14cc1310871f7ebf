import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../design-system";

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
    <div className="flex min-h-0 w-full max-w-lg flex-1 flex-col gap-6">
      <div className="flex min-h-0 flex-1 flex-col gap-6 overflow-y-auto">{children}</div>
      {(onBack || nav) && (
        <div className="flex shrink-0 items-center gap-2">
          {onBack && <Button onClick={onBack}>{t("onboarding.stepLayout.back")}</Button>}
          <div className="ms-auto flex gap-2">{nav}</div>
        </div>
      )}
    </div>
  );
}
