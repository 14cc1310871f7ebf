import { teamsMeeting } from "../microsoft/teamsUser";
import type { VoiceBackend } from "../voice";

/** Any other link works, too. */
export const DEMO_MEETING = "https://zoom.us/j/81234567890";
export const DEMO_MEETING_WITH_CODE = "https://zoom.us/j/82345678901";
/** Somebody else manages its translation, with a glossary that Ada doesn't have. */
export const DEMO_MEETING_OF_OTHERS = "https://zoom.us/j/83456789012";
/** Where everybody is who holds a call in Teams. */
export const DEMO_TEAMS_MEETING = teamsMeeting("Planetarium programme", {
  joinMeetingId: "345678901",
  passcode: "Vega7",
});

export function openDemoMeetings(voice: VoiceBackend): void {
  voice.conference("Zoom", "81234567890").configure({ title: "Open evening at the observatory" });
  voice
    .conference("Zoom", "82345678901")
    .configure({ title: "Behind closed doors", disableCodeFlow: false, verification: "accessCode" });
  voice.conference("Teams", DEMO_TEAMS_MEETING.joinMeetingId!).configure({ title: DEMO_TEAMS_MEETING.subject });
  const council = voice.conference("Zoom", "83456789012");
  council.configure({ title: "Museum council", hostName: "Leo Marín" });
  council.setOptions({ "translation.glossary.id": "g-press" });
}
