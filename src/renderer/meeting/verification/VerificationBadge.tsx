import { type RefObject, useEffect, useRef } from "react";
import { useTranslation } from "react-i18next";
import { LineIcon, Tooltip, toast } from "../../design-system";
import { useSessionStore } from "../../session/activeMeeting";
import { certainlyNeedsManualDisconnect, willAutoDisconnect } from "./participation";
import { UnverifiedBadge } from "./UnverifiedBadge";
import "./verification.css";

interface VerificationBadgeProps {
  /** What the explanation opens under. */
  anchor: RefObject<HTMLElement | null>;
}

/** Shows whether the meeting knows the user as one of its participants. */
export function VerificationBadge({ anchor }: VerificationBadgeProps) {
  const { t } = useTranslation();
  const session = useSessionStore((state) => state.session);
  const isVerified = willAutoDisconnect(session);
  const isUnverified = certainlyNeedsManualDisconnect(session);
  useVerifiedToast(isVerified, isUnverified);

  if (isVerified) {
    return (
      <Tooltip content={t("common:verificationBadge.verifiedAria")} side="block-end" align="end">
        <button type="button" className="verification-badge" aria-label={t("common:verificationBadge.verifiedAria")}>
          <LineIcon name="UserWithShield" size={14} />
        </button>
      </Tooltip>
    );
  }
  return isUnverified && <UnverifiedBadge anchor={anchor} />;
}

/** Good news only for those who have seen the bad. */
function useVerifiedToast(isVerified: boolean, isUnverified: boolean): void {
  const { t } = useTranslation();
  const wasUnverified = useRef(false);
  useEffect(() => {
    if (isUnverified) wasUnverified.current = true;
    if (!isVerified) return;
    if (wasUnverified.current) {
      toast.success(t("common:verificationBadge.verifiedToastTitle"), {
        toasterId: "verification",
        icon: <LineIcon name="UserWithShield" size={16} />,
      });
    }
    wasUnverified.current = false;
  }, [isVerified, isUnverified, t]);
}
