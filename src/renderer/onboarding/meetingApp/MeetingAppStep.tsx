import { useTranslation } from "react-i18next";
import type { MeetingPlatform } from "../../../common/meeting";
import { Button, Text } from "../../design-system";
import { GoogleMeetIcon } from "../../pictures/GoogleMeetIcon";
import { TeamsLogo, ZoomLogo } from "../../pictures/platformLogos";
import { useAuthStore } from "../../stores/authStore";
import { StepHeading, StepLayout, type StepMoves } from "../StepLayout";
import { MeetingAppCard } from "./MeetingAppCard";
import { TeamsSignedInDetails, TeamsSignInActions, TeamsSignInIntro } from "./teams";

const APPS = [
  { platform: "zoom", Logo: ZoomLogo },
  { platform: "teams", Logo: TeamsLogo },
  { platform: "meet", Logo: GoogleMeetIcon },
] as const;

interface MeetingAppStepProps extends StepMoves {
  meetingApp: MeetingPlatform | null;
  onSelectApp: (app: MeetingPlatform) => void;
}

/** Which meeting application the user translates in. Each choice is stored at once. */
export function MeetingAppStep({ meetingApp, onSelectApp, onBack, onContinue }: MeetingAppStepProps) {
  const { t } = useTranslation();
  return (
    <StepLayout onBack={onBack} nav={<WaysOn meetingApp={meetingApp} onContinue={onContinue} />}>
      <div>
        <StepHeading>{t("onboarding.meetingApp.title")}</StepHeading>
        <Text color="muted">{t("onboarding.meetingApp.description")}</Text>
      </div>
      <div className="flex flex-col gap-3">
        {APPS.map(({ platform, Logo }) => (
          <MeetingAppCard
            key={platform}
            selected={meetingApp === platform}
            icon={<Logo className="size-[34px]" />}
            title={t(`onboarding.meetingApp.${platform}Title`)}
            subtitle={t(`onboarding.meetingApp.${platform}Subtitle`)}
            onClick={() => onSelectApp(platform)}
          />
        ))}
      </div>
      <AboutChoice meetingApp={meetingApp} />
    </StepLayout>
  );
}

/** What follows from the choice. */
function AboutChoice({ meetingApp }: { meetingApp: MeetingPlatform | null }) {
  const { loggedIn, userEmail } = useAuthStore(({ teams }) => teams);
  if (meetingApp === "meet") return <MeetBrowserMuteNote />;
  if (meetingApp !== "teams") return null;
  return loggedIn ? <TeamsSignedInDetails userEmail={userEmail} /> : <TeamsSignInIntro />;
}

function MeetBrowserMuteNote() {
  const { t } = useTranslation();
  return (
    <Text variant="small" color="muted">
      {t("onboarding.meetingApp.meetBrowserMuteNote")}
    </Text>
  );
}

/** Nobody goes on without a choice. */
function WaysOn({ meetingApp, onContinue }: { meetingApp: MeetingPlatform | null; onContinue: () => void }) {
  const { t } = useTranslation();
  const isTeamsReady = useAuthStore(({ teams }) => teams.loggedIn);
  if (meetingApp === "teams" && !isTeamsReady) return <TeamsSignInActions onSkipSignIn={onContinue} />;
  return (
    meetingApp && (
      <Button variant="primary" onClick={onContinue}>
        {t("onboarding.meetingApp.continue")}
      </Button>
    )
  );
}
