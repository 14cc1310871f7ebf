import { getTeamsState } from "../accounts/microsoft/teams";
import { initTeams } from "../accounts/microsoft/teamsState";
import { endTeamsPrompt, offerTeamsMeeting } from "../detection/meetingPrompt";
import { appState } from "../state/appState";
import { onAppStateChanged } from "../state/hub";
import { sendToRenderer } from "../windows/mainWindow";

function onTeamsChanged(): void {
  const teams = getTeamsState();
  // Nobody would tell any more when the offered meeting is over.
  if (!teams.loggedIn) endTeamsPrompt();
  onAppStateChanged();
  sendToRenderer("teams-state-changed", teams);
}

export function followTeams(): void {
  initTeams({
    onStateChanged: onTeamsChanged,
    onMeetingDetected: offerTeamsMeeting,
    onMeetingLeft: endTeamsPrompt,
    isConnected: () => appState().isConnected,
    onFireSurveyEarly: () => sendToRenderer("survey:fire-early"),
  });
}
