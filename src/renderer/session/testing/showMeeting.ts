import { vi } from "vitest";
import { attachMeetingSession } from "../activeMeeting";
import type { MeetingSession } from "../MeetingSession";
import { INITIAL_SESSION_STATE, type SessionListener, type SessionState } from "../sessionState";

/** Lets views show a meeting that isn't there. Answers what they ask of it, and the way to its next states. */
export function showMeeting(initial: Partial<SessionState>) {
  let state: SessionState = { ...INITIAL_SESSION_STATE, ...initial };
  let publish: SessionListener = () => {};
  const meeting = {
    connect: vi.fn(),
    disconnect: vi.fn(),
    submitVerificationCode: vi.fn(),
    cancelCodeChallenge: vi.fn(),
    requestCodeChallenge: vi.fn(),
    setTranslationBalance: vi.fn(),
    setPendingSavedLanguage: vi.fn(),
    on(listener: SessionListener) {
      publish = listener;
      listener(state);
      return () => {};
    },
    update(change: Partial<SessionState>) {
      state = { ...state, ...change };
      publish(state);
    },
  };
  attachMeetingSession(meeting as Partial<MeetingSession> as MeetingSession);
  return meeting;
}
