import type { VoiceBackend } from "../voice";

/** Two meetings that belong to nobody. Any other link works, too. */
export const DEMO_MEETING = "https://zoom.us/j/81234567890";
export const DEMO_MEETING_WITH_CODE = "https://zoom.us/j/82345678901";

export function openDemoMeetings(voice: VoiceBackend): void {
  voice.conference("Zoom", "81234567890").configure({ title: "Open evening at the observatory" });
  voice
    .conference("Zoom", "82345678901")
    .configure({ title: "Behind closed doors", disableCodeFlow: false, verification: "accessCode" });
}
