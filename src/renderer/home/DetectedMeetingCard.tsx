import { useState } from "react";
import { useTranslation } from "react-i18next";
import type { DetectedMeetingInfo } from "../../common/meeting";
import { Button, Icon, Text } from "../design-system";
import { desktop } from "../desktop";
import { formatRelativeDate } from "../meeting/relativeDate";
import { GoogleMeetIcon } from "../onboarding/GoogleMeetIcon";
import { dismissDetectedMeeting, inviteDetectedMeeting } from "../stores/detectedMeetingStore";
import { TeamsLogo, ZoomLogo } from "./platformLogos";

const logos = { zoom: ZoomLogo, teams: TeamsLogo, meet: GoogleMeetIcon };

/** A meeting that was found on this computer, and what the user can do about it. */
export function DetectedMeetingCard({ meeting }: { meeting: DetectedMeetingInfo }) {
  const { t } = useTranslation();
  const Logo = logos[meeting.platform];
  return (
    <section className="detected-meeting">
      <span className="__logo">
        <Logo />
      </span>
      <div className="__text">
        <Text variant="heading-5" as="h2" truncate>
          {t("idle.detectedTitle", { platform: t(`meetings.platform.${meeting.platform}`) })}
        </Text>
        <Text variant="small" color="muted" truncate={meeting.joinMode === "auto"}>
          {meeting.joinMode === "auto" && formatRelativeDate(new Date(meeting.detectedAt))}
          {meeting.joinMode === "manual" && t("idle.manualLinkNeeded")}
          {meeting.joinMode === "grant-accessibility" && t("idle.detectedNeedsAccessibility")}
        </Text>
      </div>
      {meeting.joinMode === "auto" && (
        <Button variant="primary" size="small" onClick={inviteDetectedMeeting}>
          {t("idle.submit")}
        </Button>
      )}
      {meeting.joinMode === "grant-accessibility" && <GrantAccessButton />}
      <Button variant="ghost" size="small" aria-label={t("idle.dismissDetectedAria")} onClick={dismissDetectedMeeting}>
        <Icon name="XMark" />
      </Button>
    </section>
  );
}

/** The system asks only once; after that its settings are the way. */
function GrantAccessButton() {
  const { t } = useTranslation();
  const [askedAccessibility, setAskedAccessibility] = useState(false);

  function press(): void {
    if (askedAccessibility) desktop()?.openAccessibilitySettings();
    else desktop()?.requestAccessibility();
    setAskedAccessibility(true);
  }

  return (
    <Button variant="primary" size="small" onClick={press}>
      {t(askedAccessibility ? "permissions.openSettings" : "idle.grantAccess")}
    </Button>
  );
}
