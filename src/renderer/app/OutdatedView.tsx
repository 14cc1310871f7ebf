import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { Button, Text } from "../design-system";
import { log } from "../observability/log";
import { usePreferencesStore } from "../stores/preferencesStore";
import { useUiStore } from "../stores/uiStore";
import { checkForUpdates, useUpdaterStore } from "../stores/updaterStore";
import { CenteredScreen } from "./CenteredScreen";
import { UpdateButton } from "./header/UpdateButton";

/** This build may no longer be used, or (when it can be dismissed) only not for the meeting that was just tried. */
export function OutdatedView({ onDismiss }: { onDismiss?: () => void }) {
  const { t } = useTranslation();
  const version = useUiStore((state) => state.appVersion);
  const managedUpdates = usePreferencesStore((state) => state.preferences.managedUpdates);
  const isBlocked = !onDismiss;

  useEffect(() => {
    const message = isBlocked ? "blocked by min-version gate" : "blocked by meeting compatibility version";
    log.info("Outdated", message, { version, managedUpdates });
  }, [isBlocked, version, managedUpdates]);

  return (
    <CenteredScreen>
      <div className="flex flex-col items-center gap-2">
        <Text as="h1" variant="heading-2" center>
          {t("updater.outdatedTitle")}
        </Text>
        <Text color="muted" center className="text-balance">
          {t(messageKey(isBlocked, managedUpdates, version !== ""), { version })}
        </Text>
      </div>
      <div className="flex gap-2">
        {!managedUpdates && <UpdateControl />}
        {onDismiss && (
          <Button size="small" onClick={onDismiss}>
            {t("updater.incompatibleDismiss")}
          </Button>
        )}
      </div>
    </CenteredScreen>
  );
}

function messageKey(isBlocked: boolean, isManaged: boolean, isVersionKnown: boolean) {
  if (!isBlocked) return isManaged ? "updater.incompatibleManagedMessage" : "updater.incompatibleMessage";
  if (isVersionKnown) return isManaged ? "updater.outdatedManagedMessage" : "updater.outdatedMessage";
  return isManaged ? "updater.outdatedManagedMessageUnknownVersion" : "updater.outdatedMessageUnknownVersion";
}

/** The way to the newer version: ask for one, then fetch and install it without the header. */
function UpdateControl() {
  const { t } = useTranslation();
  const { kind } = useUpdaterStore((state) => state.status);
  if (kind !== "idle" && kind !== "checking" && kind !== "installing") return <UpdateButton />;
  return (
    <Button variant="primary" size="small" disabled={kind !== "idle"} onClick={checkForUpdates}>
      {t("updater.outdatedCheck")}
    </Button>
  );
}
