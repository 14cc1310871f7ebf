import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Button, LineIcon, LoadingIndicator, SidePanel } from "../../design-system";
import { pauseTranslation, resumeTranslation } from "../../session/actions";
import { useSessionStore } from "../../session/activeMeeting";
import { type Freeze, followBot } from "./freeze";

/** Stops the translation for everyone, and resumes it. A press does what the label says, also the second of a double click. */
export function PauseTranslationItem() {
  const { t } = useTranslation();
  const { botStatus, isTranslationPaused = false } = useSessionStore(({ session }) => session.vcaState) ?? {};
  const [frozen, setFrozen] = useState<Freeze | null>(null);
  const freeze = followBot(frozen, botStatus);
  if (freeze !== frozen) setFrozen(freeze);

  const isPaused = freeze?.isPaused ?? isTranslationPaused;
  const isPending = botStatus === "pending";
  const isUnavailable = !isPending && botStatus !== "connected" && botStatus !== "paused";
  const toggle = () => {
    setFrozen(freeze ?? { isPaused, botStatus, hasBeenPending: isPending });
    if (isPaused) resumeTranslation();
    else pauseTranslation();
  };
  if (!isPaused) return <StopRow {...{ isPending, isUnavailable }} onStop={toggle} />;
  return (
    <div className="side-panel-action">
      <Button
        fullWidth
        size="small"
        variant="primary"
        isLoading={isPending}
        isDisabled={isUnavailable}
        onClick={toggle}
      >
        <LineIcon name="Play" size={18} />
        {t("sidePanel.resumeTranslation")}
      </Button>
    </div>
  );
}

interface StopRowProps {
  isPending: boolean;
  isUnavailable: boolean;
  onStop: () => void;
}

function StopRow({ isPending, isUnavailable, onStop }: StopRowProps) {
  const { t } = useTranslation();
  return (
    <SidePanel.Item
      title={<span className={isPending ? "side-panel-pending" : undefined}>{t("sidePanel.stopTranslation")}</span>}
      isDisabled={isPending || isUnavailable}
      onClick={onStop}
      content={
        isPending ? (
          <LoadingIndicator width={18} height={18} />
        ) : (
          // An outline would look like a box to tick.
          <span className="side-panel-stop" />
        )
      }
    />
  );
}
