import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { type MeetingHistoryEntry, meetingKey } from "../../../common/history";
import {
  Button,
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuItemGroup,
  DropdownMenuTrigger,
  Icon,
} from "../../design-system";
import { reportClick, reportProduct } from "../../observability/reportProduct";
import { connectMeeting } from "../../session/actions";
import { deleteMeeting, meetingNumberFromCid } from "./pastMeetings";

export interface RowMenuProps {
  entry: MeetingHistoryEntry;
  /** One meeting at a time: the next can't be joined before the running one is left. */
  isSessionActive: boolean;
  /** The meeting's name for screen readers. */
  descriptor: string;
}

/** What else than opening it can be done with a past meeting. */
export function RowMenu({ entry, isSessionActive, descriptor }: RowMenuProps) {
  const { t } = useTranslation();
  const { meetingUrl } = entry;
  const { trigger, chooseHeir, passFocusOn } = useHeir();
  const remove = () => {
    reportClick("history-delete");
    chooseHeir();
    deleteMeeting(meetingKey(entry));
  };
  return (
    <DropdownMenu modal={false}>
      <DropdownMenuTrigger asChild>
        <Button ref={trigger} variant="ghost" size="small" aria-label={t("meetings.rowActionsAria", { descriptor })}>
          <Icon name="EllipsisVertical" />
        </Button>
      </DropdownMenuTrigger>
      <DropdownMenuContent align="end" onCloseAutoFocus={passFocusOn}>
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
        <DropdownMenuItem aria-label={t("meetings.deleteAria", { descriptor })} onSelect={remove}>
          <DropdownMenuItemGroup>
            <Icon name="Trash" size="tiny" />
            {t("meetings.delete")}
          </DropdownMenuItemGroup>
        </DropdownMenuItem>
      </DropdownMenuContent>
    </DropdownMenu>
  );
}

function joinAgain({ platform, cid, cell }: MeetingHistoryEntry, meetingUrl: string): void {
  reportClick("history-join-again");
  reportProduct({ kind: "reconnectAttempted", initiator: "manual" });
  connectMeeting(platform, meetingNumberFromCid(cid), meetingUrl, cell ?? null);
}

/** Once its row is deleted, the focus goes from the menu to that of a row beside it, or to the heading of the empty list. */
function useHeir() {
  const trigger = useRef<HTMLButtonElement>(null);
  const heir = useRef<HTMLElement>(null);
  return {
    trigger,
    chooseHeir() {
      const row = trigger.current?.closest("li");
      const neighbour = row?.nextElementSibling ?? row?.previousElementSibling;
      const heading = row?.closest("section")?.querySelector("h2");
      heir.current = neighbour?.querySelector<HTMLElement>("[aria-haspopup]") ?? heading ?? null;
    },
    passFocusOn(event: Event) {
      if (!heir.current) return;
      event.preventDefault();
      heir.current.focus();
      heir.current = null;
    },
  };
}
