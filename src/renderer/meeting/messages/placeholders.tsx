import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { LoadingIndicator, Text } from "../../design-system";

// What the message list shows while there is nothing to read.

export function Loading() {
  const { t } = useTranslation();
  return (
    <div className="message-placeholder" role="status">
      <LoadingIndicator size="large" />
      <Text color="muted" center>
        {t("liveMessages.loading")}
      </Text>
    </div>
  );
}

export function EmptyConnected() {
  const { t } = useTranslation();
  return <Placeholder title={t("liveMessages.empty.title")} hint={t("liveMessages.empty.hint")} />;
}

export function PausedEmpty() {
  const { t } = useTranslation();
  return <Placeholder title={t("liveMessages.paused.title")} hint={t("liveMessages.paused.hint")} />;
}

export function EmptyHistory() {
  const { t } = useTranslation();
  return <Placeholder title={t("transcriptView.empty.title")} hint={t("transcriptView.empty.hint")} />;
}

function Placeholder({ title, hint }: { title: ReactNode; hint: ReactNode }) {
  return (
    <div className="message-placeholder">
      <Text as="h2" variant="heading-4" center>
        {title}
      </Text>
      <Text variant="small" color="muted" center>
        {hint}
      </Text>
    </div>
  );
}
