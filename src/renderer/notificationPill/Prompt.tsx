import { type CSSProperties, useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import type { NotificationPillState } from "../../common/ipcContract";
import logo from "../app/icon/light.svg";
import { Button, Icon } from "../design-system/floating";
import { InstanceMarker } from "../page/InstanceMarker";
import { renderCopy } from "./renderCopy";
import { useSwipe } from "./useSwipe";

const AUTO_DISMISS_MS = 12_000;
/** Also the length of the transition in the style sheet. */
const MOTION_MS = 220;

/** One offer to translate a meeting. It goes away by itself, or when it is closed or swiped away. */
export function Prompt({ state }: { state: NotificationPillState }) {
  const { t } = useTranslation("notificationPill");
  const copy = renderCopy(state, t);
  const { isLeaving, leave } = useLeaving();
  const { offset, handlers } = useSwipe(leave);

  // The window shows itself once there is something to see.
  useEffect(() => window.notificationPillAPI?.contentRendered(), []);

  return (
    <div className="pill-frame">
      <div
        className="pill"
        role="alert"
        aria-live="polite"
        data-leaving={isLeaving}
        style={offset === null ? undefined : swiped(offset)}
        {...handlers}
      >
        <img src={logo} alt="" className="__logo" draggable={false} />
        <div className="__text">
          <p className="__prompt" title={copy.prompt}>
            {copy.prompt}
          </p>
          <p className="__name" dir="auto" title={copy.name}>
            {copy.name}
          </p>
        </div>
        <InstanceMarker label={state.instanceLabel} color={state.instanceColor} />
        <Button variant="primary" size="small" onClick={() => window.notificationPillAPI?.primaryAction()}>
          {copy.primary}
        </Button>
        <div className="__countdown" style={{ animationDuration: `${AUTO_DISMISS_MS}ms` }} aria-hidden />
      </div>
      <button type="button" className="pill-close" aria-label={t("dismiss")} onClick={leave}>
        <Icon name="XMark" size="tiny" />
      </button>
    </div>
  );
}

const swiped = (offset: number): CSSProperties => ({
  transform: `translateX(${offset}px)`,
  opacity: Math.max(0, 1 - Math.abs(offset) / 200),
  transition: "none",
});

/** Leaves once, after a while at the latest, and says so when it is out of sight. */
function useLeaving() {
  const [isLeaving, setLeaving] = useState(false);
  useEffect(() => {
    const timer = isLeaving
      ? setTimeout(() => window.notificationPillAPI?.dismiss(), MOTION_MS)
      : setTimeout(() => setLeaving(true), AUTO_DISMISS_MS);
    return () => clearTimeout(timer);
  }, [isLeaving]);
  return { isLeaving, leave: () => setLeaving(true) };
}
