import { getTeamsState } from "../accounts/microsoft/teams";
import { initTeams } from "../accounts/microsoft/teamsState";
import { offerTeamsMeeting } from "../detection/meetingPrompt";
import { appState } from "../state/appState";
import { onAppStateChanged } from "../state/hub";
import { sendToRenderer } from "../windows/mainWindow";

function onTeamsChanged(): void {
  onAppStateChanged();
  sendToRenderer("teams-state-changed", getTeamsState());
}

export function followTeams(): void {
  initTeams({
    onStateChanged: onTeamsChanged,
    onMeetingDetected: offerTeamsMeeting,
    isConnected: () => appState().isConnected,
    onFireSurveyEarly: () => sendToRenderer("survey:fire-early"),
  });
}
