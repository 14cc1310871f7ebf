import { useTranslation } from "react-i18next";
import type { MeetingHistoryEntry } from "../../../common/history";
import { Badge, Text } from "../../design-system";
import { reportClick } from "../../observability/reportProduct";
import { openMeeting } from "../../stores/uiStore";
import { DiduvChip } from "../DiduvChip";
import { formatRelativeDate } from "../relativeDate";
import { formatDuration, languageLabel, platformLabel } from "./pastMeetings";
import { RowMenu, type RowMenuProps } from "./RowMenu";

export function MeetingRow({ entry, isSessionActive }: Omit<RowMenuProps, "descriptor">) {
  const { t } = useTranslation();
  const { title, platform } = entry;
  const date = formatRelativeDate(new Date(entry.startedAt));
  const names = { platform: platformLabel(platform), date };
  const descriptor = title
    ? t("meetings.descriptorTitled", { title, ...names })
    : t("meetings.descriptorUntitled", names);
  const details = [title && date, formatDuration(entry.durationSeconds), languageLabel(entry.targetLanguage)];
  return (
    <li className="past-meeting">
      {/* Lies over the row, whose texts say less than its name does. */}
      <button
        type="button"
        className="__open"
        aria-label={t("meetings.openTranscriptAria", { descriptor })}
        onClick={() => open(entry)}
      />
      <div className="__text">
        <Text variant="heading-5" truncate dir="auto">
          {title || date}
        </Text>
        <Text variant="small" color="muted" truncate>
          {details.filter(Boolean).join(" · ")}
        </Text>
      </div>
      {entry.hadError && (
        <Badge variant="warning" size="small">
          {t("meetings.error")}
        </Badge>
      )}
      <DiduvChip platform={platform} />
      <RowMenu {...{ entry, isSessionActive, descriptor }} />
    </li>
  );
}

function open(entry: MeetingHistoryEntry): void {
  reportClick("history-entry-open");
  openMeeting(entry);
}
