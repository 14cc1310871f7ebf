import { useTranslation } from "react-i18next";
import { Button, Text } from "../design-system";
import { disconnectMeeting } from "../session/actions";
import { useSessionStore } from "../session/activeMeeting";

export function ConnectedView() {
  const { t } = useTranslation();
  const title = useSessionStore(({ session }) => session.title);
  return (
    <header className="flex items-center justify-between gap-4 p-4">
      <Text as="h1" variant="heading-4" truncate>
        {title ?? t("connectedView.untitledMeeting")}
      </Text>
      <Button size="small" onClick={disconnectMeeting}>
        {t("common:action.disconnect")}
      </Button>
    </header>
  );
}
