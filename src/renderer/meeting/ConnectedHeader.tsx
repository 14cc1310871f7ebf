import { useTranslation } from "react-i18next";
import { Button, Icon, Text } from "../design-system";
import { disconnectMeeting } from "../session/actions";
import { useSessionStore } from "../session/activeMeeting";
import { closeMeeting, useUiStore } from "../stores/uiStore";
import { DiduvChip } from "./DiduvChip";
import "./connectedHeader.css";

/** Stands above the transcript of the running meeting or of a past one. */
export function ConnectedHeader() {
  const { t } = useTranslation();
  const openedMeeting = useUiStore((state) => state.openedMeeting);
  const session = useSessionStore((state) => state.session);
  const { title, platform } = openedMeeting ?? session;
  const shownTitle = title || t("connectedView.untitledMeeting");
  return (
    <header className="connected-header">
      <Button
        variant="ghost"
        size="small"
        aria-label={openedMeeting ? t("transcriptView.backAria") : t("common:action.disconnect")}
        onClick={openedMeeting ? closeMeeting : disconnectMeeting}
      >
        <Icon name="ArrowStart" />
      </Button>
      <Text as="h1" variant="heading-4" truncate title={shownTitle}>
        {shownTitle}
      </Text>
      <DiduvChip platform={platform} />
    </header>
  );
}
