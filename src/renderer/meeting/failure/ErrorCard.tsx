import { useTranslation } from "react-i18next";
import { Alert, Button, Icon } from "../../design-system";
import { useCopyDebugInfo } from "../../observability/useCopyDebugInfo";
import { interpretError, isBotLeave, isRetryableBotError } from "./interpretError";
import "./errorCard.css";

interface ErrorCardProps {
  /** The session's error text. */
  rawError: string;
  onBackToStart: () => void;
  onTryAgain?: () => void;
}

/** Tells why a meeting failed and what to do about it. */
export function ErrorCard({ rawError, onBackToStart, onTryAgain }: ErrorCardProps) {
  const { t } = useTranslation();
  const debugInfo = useCopyDebugInfo(t("help.copyDebugInfo.label"));
  const key = interpretError(rawError);
  const backToStart = { label: t("errorCard.backToStart"), onClick: onBackToStart };
  const tryAgain = onTryAgain && isRetryableBotError(key) && { label: t("errorCard.tryAgain"), onClick: onTryAgain };
  // Why the bot stayed out or had to leave is in the hint.
  const title = isBotLeave(key) ? "botUnavailable" : key;
  return (
    <div className="error-card">
      <div className="__bar">
        <Button variant="ghost" size="small" aria-label={t("errorCard.backToStart")} onClick={onBackToStart}>
          <Icon name="ArrowStart" />
        </Button>
        <Button variant="ghost" size="small" onClick={debugInfo.copy}>
          {debugInfo.label}
        </Button>
      </div>
      <div className="__alert">
        <Alert
          type="warning"
          message={
            <>
              <h1>{t(`errorCard.${title}.title`)}</h1>
              <p>{t(`errorCard.${key}.hint`)}</p>
            </>
          }
          primaryAction={tryAgain || backToStart}
          secondaryAction={tryAgain ? backToStart : undefined}
        />
      </div>
    </div>
  );
}
