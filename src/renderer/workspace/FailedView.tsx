import { useTranslation } from "react-i18next";
import { Button, Text } from "../design-system";
import { dismissSessionError } from "../session/actions";
import { useSessionStore } from "../session/activeMeeting";

export function FailedView() {
  const { t } = useTranslation();
  const error = useSessionStore(({ session }) => session.error);
  return (
    <div className="flex flex-col items-center gap-6">
      <Text as="h1" variant="heading-4" center>
        {error}
      </Text>
      <Button size="small" onClick={dismissSessionError}>
        {t("errorCard.backToStart")}
      </Button>
    </div>
  );
}
