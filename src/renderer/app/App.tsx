import { useEffect, useState } from "react";
import { useTheme } from "../design-system";
import { desktop } from "../desktop";
import { OUTDATED_GATE, useGate } from "../gates/featureGates";
import { CodeChallengeOverlay } from "../meeting/verification/CodeChallengeOverlay";
import { OnboardingView } from "../onboarding/OnboardingView";
import { dismissIncompatibleMeeting } from "../session/actions";
import { useSessionStore } from "../session/activeMeeting";
import { useAuthStore } from "../stores/authStore";
import { setAppVersion, setProxyAuthRequest, useUiStore } from "../stores/uiStore";
import { syncBetaUpdateChannel } from "../stores/updaterStore";
import { Workspace } from "../workspace/Workspace";
import { AppHeader } from "./header/AppHeader";
import { JoinGate } from "./joinGate";
import { LoginView } from "./LoginView";
import { OutdatedView } from "./OutdatedView";
import { PostCallSurveyOverlay } from "./PostCallSurveyOverlay";
import { ProxyAuthDialog } from "./ProxyAuthDialog";
import { AppSidebar } from "./sidebar/AppSidebar";
import { useMeeting } from "./useMeeting";
import { useOutputDevice } from "./useOutputDevice";
import "./app.css";

/** The main window's page: what runs for as long as it is open, and the screen that it shows. */
export function App() {
  useProxyQuestions();
  useVersion();
  useOutputDevice();
  const [joins] = useState(() => new JoinGate());
  const { session, isReplay } = useMeeting(joins);
  useWindowControlsTheme();

  // Whoever plays a recording needs no account, and no newer version.
  const isOutdated = useGate(OUTDATED_GATE) && !isReplay;
  const isSignedIn = useAuthStore(({ orvel }) => orvel.signedIn) || isReplay;
  const isOnboarding = useUiStore((state) => state.onboardingActive) && !isReplay;
  const isLoaded = useUiStore((state) => state.initialStateLoaded);
  const isIncompatible = useSessionStore(({ session }) => session.incompatibleMeeting && session.phase === "idle");

  useEffect(() => {
    session.current?.setBlocked(isOutdated);
    if (isOutdated) void session.current?.disconnect("outdated");
  }, [session, isOutdated]);

  const needsSignIn = isLoaded && !isSignedIn;
  useEffect(() => {
    // The sign-in page takes the place of the one that could end the join. A running meeting goes on.
    if (needsSignIn && session.current?.isJoining()) void session.current?.disconnect("credentials_failed");
  }, [session, needsSignIn]);

  const canJoin = isLoaded && isSignedIn && !isOnboarding && !isOutdated;
  useEffect(() => joins.setReady(canJoin), [joins, canJoin]);

  const screen = () => {
    if (isOutdated) return <OutdatedView />;
    if (isIncompatible) return <OutdatedView onDismiss={dismissIncompatibleMeeting} />;
    if (needsSignIn) return <LoginView />;
    return isOnboarding ? <OnboardingView /> : <MainLayout />;
  };
  // Without the proxy's password no screen leads on: neither to the account nor to a newer version.
  return (
    <>
      {screen()}
      <ProxyAuthDialog />
    </>
  );
}

function MainLayout() {
  const isCollapsed = useUiStore((state) => state.sidebarCollapsed);
  return (
    <>
      <div className="app-layout" data-sidebar-collapsed={isCollapsed}>
        <AppSidebar />
        <div className="__column">
          <AppHeader />
          <Workspace />
        </div>
      </div>
      <PostCallSurveyOverlay />
      <CodeChallengeOverlay />
    </>
  );
}

function useProxyQuestions(): void {
  useEffect(() => {
    // Without an answer the next question comes as an event.
    desktop()
      ?.getProxyAuthRequest()
      .then(setProxyAuthRequest, () => {});
    return desktop()?.onProxyAuthRequested(setProxyAuthRequest);
  }, []);
}

function useVersion(): void {
  useEffect(() => {
    syncBetaUpdateChannel();
    desktop()
      ?.getAppVersion()
      .then(setAppVersion, () => {});
  }, []);
}

/** The system draws its window buttons over the page, in the page's colours. */
function useWindowControlsTheme(): void {
  const { resolvedTheme } = useTheme();
  useEffect(() => {
    if (resolvedTheme) desktop()?.setWindowControlsTheme(resolvedTheme);
  }, [resolvedTheme]);
}
