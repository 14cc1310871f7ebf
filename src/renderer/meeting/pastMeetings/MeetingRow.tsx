import { useTranslation } from "react-i18next";
import { type MeetingHistoryEntry, meetingKey } from "../../../common/history";
import {
  Badge,
  Button,
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuItemGroup,
  DropdownMenuTrigger,
  Icon,
  Text,
} from "../../design-system";
import { reportClick, reportProduct } from "../../observability/reportProduct";
import { connectMeeting } from "../../session/actions";
import { openMeeting } from "../../stores/uiStore";
import { DiduvChip } from "../DiduvChip";
import { formatRelativeDate } from "../relativeDate";
import { deleteMeeting, formatDuration, languageLabel, meetingNumberFromCid, platformLabel } from "./pastMeetings";

interface MeetingRowProps {
  entry: MeetingHistoryEntry;
  /** One meeting at a time: the next can't be joined before the running one is left. */
  isSessionActive: boolean;
}

export function MeetingRow({ entry, isSessionActive }: MeetingRowProps) {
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

function joinAgain({ platform, cid, cell }: MeetingHistoryEntry, meetingUrl: string): void {
  reportClick("history-join-again");
  reportProduct({ kind: "reconnectAttempted", initiator: "manual" });
  connectMeeting(platform, meetingNumberFromCid(cid), meetingUrl, cell ?? null);
}

function remove(entry: MeetingHistoryEntry): void {
  reportClick("history-delete");
  deleteMeeting(meetingKey(entry));
}

function RowMenu({ entry, isSessionActive, descriptor }: MeetingRowProps & { descriptor: string }) {
  const { t } = useTranslation();
  const { meetingUrl } = entry;
  return (
    <DropdownMenu modal={false}>
      <DropdownMenuTrigger asChild>
        <Button variant="ghost" size="small" aria-label={t("meetings.rowActionsAria", { descriptor })}>
          <Icon name="EllipsisVertical" />
        </Button>
      </DropdownMenuTrigger>
      <DropdownMenuContent align="end">
        {meetingUrl && (
          <DropdownMenuItem
            readOnly={isSessionActive}
            description={isSessionActive ? t("meetings.joinAgainBlocked") : undefined}
            onSelect={() => joinAgain(entry, meetingUrl)}
          >
            <DropdownMenuItemGroup>
              <Icon name="ArrowStartOnRectangle" size="tiny" />
              {t("meetings.joinAgain")}
            </DropdownMenuItemGroup>
          </DropdownMenuItem>
        )}
        <DropdownMenuItem aria-label={t("meetings.deleteAria", { descriptor })} onSelect={() => remove(entry)}>
          <DropdownMenuItemGroup>
            <Icon name="Trash" size="tiny" />
            {t("meetings.delete")}
          </DropdownMenuItemGroup>
        </DropdownMenuItem>
      </DropdownMenuContent>
    </DropdownMenu>
  );
}
