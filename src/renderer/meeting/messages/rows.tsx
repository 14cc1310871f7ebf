import { useTranslation } from "react-i18next";
import { RobotHeadIcon } from "../../pictures/RobotHeadIcon";
import { formatOccurrence } from "./BubbleShell";

/** A word from the application itself. */
export function NoticeRow({ text }: { text: string }) {
  const { t } = useTranslation();
  return (
    <div className="message-notice" role="note" aria-label={t("liveMessages.notice")}>
      <RobotHeadIcon />
      {text}
    </div>
  );
}

/** Stands where a meeting went on after a long pause. */
export function OccurrenceSeparator({ time }: { time: number }) {
  return <div className="message-separator">{formatOccurrence(time)}</div>;
}
