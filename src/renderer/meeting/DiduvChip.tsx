import { useTranslation } from "react-i18next";
import type { MeetingPlatform } from "../../common/meeting";
import { Badge } from "../design-system";
import { GoogleMeetIcon } from "../pictures/GoogleMeetIcon";
import { TeamsLogo, ZoomLogo } from "../pictures/platformLogos";
import "./diduvChip.css";

const chips = {
  zoom: { variant: "info", Logo: ZoomLogo, name: "connectedView.platformZoom" },
  teams: { variant: "info", Logo: TeamsLogo, name: "connectedView.platformTeams" },
  meet: { variant: "warning", Logo: GoogleMeetIcon, name: "connectedView.platformMeet" },
} as const;

/** A meeting's platform. In a narrow header only its logo shows. */
export function DiduvChip({ platform }: { platform: MeetingPlatform | null }) {
  const { t } = useTranslation();
  const chip = platform && chips[platform];
  if (!chip) return null;
  return (
    <Badge variant={chip.variant} size="small" className="DiduvChip" data-platform={platform}>
      <chip.Logo className="__logo" />
      <span className="__name">{t(chip.name)}</span>
    </Badge>
  );
}
