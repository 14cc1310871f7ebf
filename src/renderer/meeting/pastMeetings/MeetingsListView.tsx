import { useTranslation } from "react-i18next";
import { meetingKey } from "../../../common/history";
import { Text } from "../../design-system";
import { ThemedImage } from "../../pictures/ThemedImage";
import { useSessionStore } from "../../session/activeMeeting";
import { useHistoryStore } from "../../stores/historyStore";
import { useToday } from "../useToday";
import dark from "./illustration/dark.svg";
import light from "./illustration/light.svg";
import { MeetingRow } from "./MeetingRow";
import "./pastMeetings.css";

/** The meetings that were translated, newest first. */
export function MeetingsListView() {
  const { t } = useTranslation();
  useToday();
  const meetings = useHistoryStore((state) => state.meetingHistory);
  const isSessionActive = useSessionStore(({ session }) => session.phase !== "idle");
  return (
    <section className="past-meetings">
      <header>
        <Text as="h2" variant="heading-4" tabIndex={-1}>
          {t("meetings.pastMeetings")}
        </Text>
        {meetings.length > 0 && (
          <Text variant="small" color="muted">
            {t("meetings.count", { count: meetings.length })}
          </Text>
        )}
      </header>
      {meetings.length > 0 ? (
        <ul>
          {meetings.map((entry) => (
            <MeetingRow key={meetingKey(entry)} entry={entry} isSessionActive={isSessionActive} />
          ))}
        </ul>
      ) : (
        <MeetingsEmptyState />
      )}
    </section>
  );
}

export function MeetingsEmptyState() {
  const { t } = useTranslation();
  return (
    <div className="past-meetings-empty">
      <Text color="muted">{t("meetings.empty.hint")}</Text>
      <ThemedImage light={light} dark={dark} alt="" />
    </div>
  );
}
