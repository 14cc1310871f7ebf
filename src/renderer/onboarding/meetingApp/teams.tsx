import { useTranslation } from "react-i18next";
import { Alert, Button, LineIcon, Text } from "../../design-system";
import { desktop } from "../../desktop";
import { useAuthStore } from "../../stores/authStore";

export function TeamsSignedInDetails({ userEmail }: { userEmail: string | null }) {
  const { t } = useTranslation();
  const who = userEmail
    ? t("onboarding.meetingApp.signedInAs", { email: userEmail })
    : t("onboarding.meetingApp.signedIn");
  const message = (
    <p>
      <b>{who}</b> {t("onboarding.meetingApp.autoDetect")}
    </p>
  );
  return <Alert type="success" message={message} />;
}

export function TeamsSignInIntro() {
  const { t } = useTranslation();
  return (
    <Text variant="small" color="muted">
      {t("onboarding.meetingApp.signInIntro")}
    </Text>
  );
}

/** The sign-in happens in the browser, and goes on there whatever the user does here meanwhile. */
export function TeamsSignInActions({ onSkipSignIn }: { onSkipSignIn: () => void }) {
  const { t } = useTranslation();
  const isPending = useAuthStore(({ teams }) => teams.loginPending);
  return (
    <div className="flex flex-col items-end gap-2.5">
      <Button variant="primary" disabled={isPending} onClick={() => desktop()?.startTeamsLogin()}>
        {isPending && <LineIcon name="Hourglass" size={14} />}
        {t(isPending ? "onboarding.meetingApp.waitingForSignIn" : "onboarding.meetingApp.signInWithTeams")}
      </Button>
      <Button variant="link" onClick={onSkipSignIn}>
        {t("onboarding.meetingApp.continueWithoutSignIn")}
      </Button>
    </div>
  );
}
