import { type ReactNode, type RefObject, useState } from "react";
import { Trans, useTranslation } from "react-i18next";
import { serviceSettings } from "../../../common/serviceSettings";
import {
  Button,
  Icon,
  LineIcon,
  Popover,
  PopoverAnchor,
  PopoverClose,
  PopoverContent,
  Text,
} from "../../design-system";
import { requestCodeChallenge } from "../../session/actions";
import { useAuthStore } from "../../stores/authStore";
import { useHoverPanel } from "./useHoverPanel";

/** Explains itself, and offers to verify, when the pointer or the focus comes to it. */
export function UnverifiedBadge({ anchor }: { anchor: RefObject<HTMLElement | null> }) {
  const { t } = useTranslation();
  const { isOpen, setOpen, badge, panel } = useHoverPanel();
  const [container, setContainer] = useState<HTMLElement | null>(null);
  const isTeamAdmin = useAuthStore(({ orvel }) => orvel.isTeamAdmin);

  function verify(): void {
    setOpen(false);
    requestCodeChallenge();
  }

  return (
    <Popover open={isOpen} onOpenChange={setOpen}>
      <button
        {...badge}
        type="button"
        className="verification-badge is-unverified"
        aria-label={t("common:verificationBadge.aria")}
        aria-expanded={isOpen}
      >
        <LineIcon name="Incognito" size={14} />
      </button>
      <PopoverAnchor virtualRef={anchor} />
      {/* Right behind the badge, so that the next tab stop is in the panel. */}
      <div ref={setContainer} className="verification-popover" />
      <PopoverContent
        {...panel}
        container={container}
        align="end"
        name="Incognito"
        title={t("common:verificationBadge.title")}
        primaryAction={{
          size: "small",
          variant: "primary",
          label: t("common:verificationBadge.verifyParticipation"),
          onClick: verify,
        }}
      >
        <PopoverClose>
          <Button variant="ghost" size="small" className="__close" aria-label={t("common:action.close")}>
            <Icon name="XMark" />
          </Button>
        </PopoverClose>
        <Text variant="small">{t("common:verificationBadge.bodyCode")}</Text>
        {isTeamAdmin && (
          <Text variant="small">
            <Trans i18nKey="common:verificationBadge.adminNudge" components={{ a: <AccountSettingsLink /> }} />
          </Text>
        )}
      </PopoverContent>
    </Popover>
  );
}

function AccountSettingsLink({ children }: { children?: ReactNode }) {
  return (
    <a href={serviceSettings.accountSettings} target="_blank" rel="noopener noreferrer">
      {children}
    </a>
  );
}
