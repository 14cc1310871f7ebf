import { type RefObject, useEffect, useRef, useState } from "react";
import { createBridgeStyleProfileGateway, setStyleProfileGateway } from "../customizations/gateway";
import { installCustomizationsOrchestration } from "../customizations/persistence";
import { desktop } from "../desktop";
import { initLiveTranscript } from "../meeting/liveTranscript";
import { eventBus } from "../page/eventBus";
import { attachMeetingSession } from "../session/activeMeeting";
import { MeetingSession } from "../session/MeetingSession";
import { usePreferencesStore } from "../stores/preferencesStore";
import { setCodeChallenge, setInitialStateLoaded } from "../stores/uiStore";
import { goOnWithoutInitialState, hydrate } from "./hydration";
import type { JoinGate } from "./joinGate";
import { followMainProcess } from "./mainProcessEvents";
import { createSessionBridge } from "./sessionBridge";
import { followSubtitleStreams } from "./streamLog";

/** The page's one meeting session, with everything it needs around it, for as long as the page's root is mounted. */
export function useMeeting(joins: JoinGate): { session: RefObject<MeetingSession | null>; isReplay: boolean } {
  const current = useRef<MeetingSession | null>(null);
  const [isReplay, setReplay] = useState(false);

  useEffect(() => {
    const bridge = desktop();
    if (!bridge) return;
    setStyleProfileGateway(
      createBridgeStyleProfileGateway(() => usePreferencesStore.getState().preferences.environment),
    );
    const stopSavingGlossaries = installCustomizationsOrchestration();
    const session = new MeetingSession(createSessionBridge(bridge), "prod");
    // Which account's rules hold for a meeting is known with the initial state.
    session.setRetentionIdentityReady(false);
    current.current = session;
    // The transcript comes first, so that it holds a frame's text before anyone else hears of the frame.
    const undo = [stopSavingGlossaries, attachMeetingSession(session), initLiveTranscript(), followSubtitleStreams()];

    // An answer to a root that is gone must not reach the stores of the next.
    const ifCurrent = (run: () => void) => {
      if (current.current === session) run();
    };
    bridge
      .getInitialState()
      .then((state) =>
        ifCurrent(() => {
          setReplay(state.replay !== null);
          hydrate(state, session, bridge);
        }),
      )
      .catch((err) => ifCurrent(() => goOnWithoutInitialState(err, session)));

    return () => {
      const wasActive = session.isActive();
      // After a crash a new root follows: it must find no trace of this meeting, and nobody may wait for its end.
      eventBus.emit("session.reset");
      for (const end of undo) end();
      session.destroy();
      current.current = null;
      setCodeChallenge(null);
      setInitialStateLoaded(false);
      if (!wasActive) return;
      bridge.updateConnected(false);
      bridge.updateStatus("Disconnected");
    };
  }, []);

  useEffect(() => {
    const bridge = desktop();
    const session = current.current;
    if (bridge && session) return followMainProcess(bridge, session, joins);
  }, [joins]);

  return { session: current, isReplay };
}
