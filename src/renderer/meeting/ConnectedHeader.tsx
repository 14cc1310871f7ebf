import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { Button, Icon, Text, Tooltip } from "../design-system";
import { desktop } from "../desktop";
import { useGate, VERIFICATION_BADGE_GATE } from "../gates/featureGates";
import { disconnectMeeting } from "../session/actions";
import { useSessionStore } from "../session/activeMeeting";
import type { SessionState } from "../session/sessionState";
import { closeMeeting, useUiStore } from "../stores/uiStore";
import { DiduvChip } from "./DiduvChip";
import { PlaybackBuffer } from "./playbackBuffer/PlaybackBuffer";
import { certainlyNeedsManualDisconnect } from "./verification/participation";
import { VerificationBadge } from "./verification/VerificationBadge";
import "./connectedHeader.css";

/** Stands above the transcript of the running meeting or of a past one. */
export function ConnectedHeader() {
  const { t } = useTranslation();
  const openedMeeting = useUiStore((state) => state.openedMeeting);
  const session = useSessionStore((state) => state.session);
  const isBadgeShown = useGate(VERIFICATION_BADGE_GATE);
  const { title, platform } = openedMeeting ?? session;
  const shownTitle = title || t("connectedView.untitledMeeting");
  const leave = openedMeeting ? t("transcriptView.backAria") : t("common:action.disconnect");
  return (
    <header className="connected-header">
      <Tooltip content={leave} side="block-end" align="start">
        <Button
          variant="ghost"
          size="small"
          aria-label={leave}
          onClick={openedMeeting ? closeMeeting : disconnectMeeting}
        >
          <Icon name="ArrowStart" />
        </Button>
      </Tooltip>
      <Text as="h1" variant="heading-4" truncate title={shownTitle} dir="auto">
        {shownTitle}
      </Text>
      <DiduvChip platform={platform} />
      <PlaybackBuffer isLive={!openedMeeting} />
      {!openedMeeting && (
        <Button size="small" onClick={() => desktop()?.openTranscriptOverlay()}>
          <Icon name="PictureInPicture" size="tiny" />
          {t("connectedView.openFloatingWindow")}
        </Button>
      )}
      {!openedMeeting && isBadgeShown && <ParticipationControls session={session} />}
    </header>
  );
}

/** Whoever the meeting doesn't know has to end the translation when they leave. */
function ParticipationControls({ session }: { session: SessionState }) {
  const { t } = useTranslation();
  const group = useRef<HTMLDivElement>(null);
  return (
    <div ref={group} className="__participation">
      {certainlyNeedsManualDisconnect(session) && (
        <Button size="small" onClick={disconnectMeeting}>
          {t("common:action.disconnect")}
        </Button>
      )}
      <VerificationBadge anchor={group} />
    </div>
  );
}
