import { useTranslation } from "react-i18next";
import type { PlaybackState } from "../../audio/playbackState";
import { Badge, type BadgeProps, type IconName, LineIcon } from "../../design-system";

const STATE_VIEW: Record<PlaybackState, [BadgeProps["variant"], IconName]> = {
  idle: ["neutral", "Minus"],
  normal: ["success", "Check"],
  catchingUp: ["warning", "Rotate"],
  almostFull: ["warning", "ExclamationTriangle"],
  stale: ["neutral", "ClockExclamation"],
  holding: ["neutral", "Pause"],
  gaps: ["danger", "XMark"],
  dropping: ["danger", "XMark"],
};

export function StateLabel({ state }: { state: PlaybackState }) {
  const { t } = useTranslation();
  const [variant, glyph] = STATE_VIEW[state];
  return (
    <Badge variant={variant} size="small">
      <LineIcon name={glyph} size={12} />
      {t(`playbackBuffer.state.${state}`)}
    </Badge>
  );
}
