/*
 * Shows the state of the teams login with a button to change it, and adds a link to the account's
 * web page when the orvel login is there. Both logins come from the auth store, so a finished
 * login or disconnect shows up through it and nothing is tracked here. The web address follows the
 * environment chosen in the preferences.
 */
import type { TFunction } from "i18next";
import { useTranslation } from "react-i18next";
import type { TeamsAuthState } from "../../../common/accounts";
import { getEnvironmentConfig } from "../../../common/environments";
import { Button } from "../../design-system";
import { teamsDisconnect, teamsLogin, useAuthStore } from "../../stores/authStore";
import { usePreferencesStore } from "../../stores/preferencesStore";
import { SettingsGroup } from "../SettingsGroup";
import { SettingsRow } from "../SettingsRow";

export function AccountGroup() {
  const { t } = useTranslation();
  const { teams, orvel } = useAuthStore();
  return (
    <SettingsGroup title={t("settings.account.group")}>
      <SettingsRow
        label={t("settings.account.teams.label")}
        description={describeTeams(teams, t)}
        control={<TeamsButton teams={teams} />}
      />
      {orvel.signedIn && <AccountSettingsRow />}
    </SettingsGroup>
  );
}

function describeTeams({ loggedIn, loginPending, userEmail }: TeamsAuthState, t: TFunction): string {
  // The order matters: being logged in wins over a pending login, and a missing address falls
  // through to the plain text. Logged in without an email gives signedIn; not logged in but
  // pending gives signingIn.
  if (loggedIn && userEmail) return t("settings.account.teams.signedInAs", { email: userEmail });
  if (loggedIn) return t("settings.account.teams.signedIn");
  return t(loginPending ? "settings.account.teams.signingIn" : "settings.account.teams.notSignedIn");
}

/**
 * While a login is pending the button is disabled and says so, which keeps a second login from
 * being started here.
 */
function TeamsButton({ teams: { loggedIn, loginPending } }: { teams: TeamsAuthState }) {
  const { t } = useTranslation();
  return loggedIn ? (
    <Button size="small" onClick={teamsDisconnect}>
      {t("common:action.disconnect")}
    </Button>
  ) : (
    <Button size="small" variant="primary" disabled={loginPending} onClick={teamsLogin}>
      {t(loginPending ? "settings.account.teams.signingIn" : "settings.account.teams.signIn")}
    </Button>
  );
}

function AccountSettingsRow() {
  const { t } = useTranslation();
  const environment = usePreferencesStore(({ preferences }) => preferences.environment);
  // Built on each render, so the link moves to the other web app as soon as the environment is
  // switched.
  const address = `${getEnvironmentConfig(environment).WEB_APP_URL}/account/settings`;
  // Opens in a new window that gets neither a handle on this one nor a referrer.
  const open = (
    <Button size="small" onClick={() => window.open(address, "_blank", "noopener,noreferrer")}>
      {t("settings.account.accountSettings.action")}
    </Button>
  );
  return (
    <SettingsRow
      label={t("settings.account.accountSettings.label")}
      description={t("settings.account.accountSettings.description")}
      control={open}
    />
  );
}
