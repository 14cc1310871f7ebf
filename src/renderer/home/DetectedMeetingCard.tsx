import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Button, Icon, Text } from "../design-system";
import { desktop } from "../desktop";
import { formatRelativeDate } from "../meeting/relativeDate";
import { reportClick } from "../observability/reportProduct";
import { GoogleMeetIcon } from "../pictures/GoogleMeetIcon";
import { TeamsLogo, ZoomLogo } from "../pictures/platformLogos";
import { dismissDetectedMeeting, inviteDetectedMeeting, useDetectedMeetingStore } from "../stores/detectedMeetingStore";

const logos = { zoom: ZoomLogo, teams: TeamsLogo, meet: GoogleMeetIcon };

/** A meeting that was found on this computer, and what the user can do about it. */
export function DetectedMeetingCard() {
  const { t } = useTranslation();
  const meeting = useDetectedMeetingStore((state) => state.detected);
  const accessibility = useAccessibilityRequest();
  if (!meeting) return null;
  // Another version of the main process may know platforms that this page doesn't.
  const isKnown = Object.hasOwn(logos, meeting.platform);
  const Logo = isKnown ? logos[meeting.platform] : TeamsLogo;
  return (
    <section className="detected-meeting">
      <span className="__logo">
        <Logo />
      </span>
      <div className="__text">
        <Text variant="heading-5" as="h2" truncate>
          {t("idle.detectedTitle", { platform: t(`meetings.platform.${isKnown ? meeting.platform : "unknown"}`) })}
        </Text>
        <Text variant="small" color="muted" truncate={meeting.joinMode === "auto"}>
          {meeting.joinMode === "auto" && formatRelativeDate(new Date(meeting.detectedAt))}
          {meeting.joinMode === "manual" && t("idle.manualLinkNeeded")}
          {meeting.joinMode === "grant-accessibility" && t("idle.detectedNeedsAccessibility")}
        </Text>
      </div>
      {meeting.joinMode === "auto" && (
        <Button variant="primary" size="small" onClick={join}>
          {t("idle.submit")}
        </Button>
      )}
      {meeting.joinMode === "grant-accessibility" && (
        <Button variant="primary" size="small" onClick={accessibility.request}>
          {t(accessibility.wasAsked ? "permissions.openSettings" : "idle.grantAccess")}
        </Button>
      )}
      <Button variant="ghost" size="small" aria-label={t("idle.dismissDetectedAria")} onClick={dismiss}>
        <Icon name="XMark" />
      </Button>
    </section>
  );
}

function join(): void {
  reportClick("detected-meeting-join");
  inviteDetectedMeeting();
}

function dismiss(): void {
  reportClick("detected-meeting-dismiss");
  dismissDetectedMeeting();
}

/** The system asks only once; after that its settings are the way. */
function useAccessibilityRequest() {
  const [wasAsked, setAsked] = useState(false);

  function request(): void {
    if (wasAsked) desktop()?.openAccessibilitySettings();
    else desktop()?.requestAccessibility();
    setAsked(true);
  }

  return { wasAsked, request };
}
