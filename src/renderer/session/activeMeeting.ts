import { pageStore } from "../stores/pageStore";
import { closeMeeting } from "../stores/uiStore";
import type { MeetingSession } from "./MeetingSession";
import { INITIAL_SESSION_STATE, type SessionState } from "./sessionState";

const [store, patch] = pageStore<{ session: SessionState }>({ session: INITIAL_SESSION_STATE });

export const useSessionStore = store;

let attached: MeetingSession | null = null;

/** The session that the interface's actions go to. */
export const activeMeeting = () => attached;

/** Makes this the session that the page shows and acts on, until the answered function is called. */
export function attachMeetingSession(session: MeetingSession): () => void {
  attached = session;
  const stopFollowing = session.on((state) => {
    patch({ session: state });
    // A running meeting always takes the view.
    if (state.phase !== "idle") closeMeeting();
  });
  return () => {
    stopFollowing();
    if (attached !== session) return;
    attached = null;
    patch({ session: INITIAL_SESSION_STATE });
  };
}
