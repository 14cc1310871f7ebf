import { useTranslation } from "react-i18next";
import { Button, Text } from "../design-system";

export function SignIn({ onStartOrvelLogin }: { onStartOrvelLogin: () => void }) {
  const { t } = useTranslation();
  return (
    <div className="flex flex-col items-center gap-6 p-1">
      <div className="flex flex-col items-center gap-2">
        <Text as="h1" variant="heading-2" center>
          {t("onboarding.betaKey.signInTitle")}
        </Text>
        <Text color="muted" center className="max-w-sm text-balance">
          {t("onboarding.betaKey.signInDescription")}
        </Text>
      </div>
      <Button variant="primary" onClick={onStartOrvelLogin}>
        {t("onboarding.betaKey.signInWithOrvel")}
      </Button>
    </div>
  );
}
