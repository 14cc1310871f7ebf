import type { VcaStateSnapshot } from "../../common/meeting";
import { diduvEvents } from "./diduvEvents";
import { beginMilestones, trackDiduvMilestone, trackNow } from "./movu";

/** What the application tells of a meeting's course. */
export const followMeetingEvents = {
  connected(): void {
    beginMilestones();
    trackNow(diduvEvents.meetingOpened());
  },
  changed(next: VcaStateSnapshot, previous: VcaStateSnapshot | null): void {
    if (next.botStatus === "connected") trackDiduvMilestone("connectionEstablished");
    if (next.conferenceAudioPlaybackActive) trackDiduvMilestone("audioPipelineReady");
    // The first state of a meeting is no change.
    if (!previous) return;
    if (next.botStatus !== previous.botStatus) trackNow(diduvEvents.botStatusChanged(next.botStatus));
    if (next.isTranslationPaused !== previous.isTranslationPaused)
      trackNow(diduvEvents.translationRunningToggled(!next.isTranslationPaused));
  },
};
