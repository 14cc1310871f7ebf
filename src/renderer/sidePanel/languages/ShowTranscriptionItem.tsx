import { useTranslation } from "react-i18next";
import { SidePanel, Switch } from "../../design-system";
import { saveShowOriginalTranscription } from "../../session/actions";
import { useSessionStore } from "../../session/activeMeeting";
import { useShownLanguage } from "./useShownLanguage";

/** Shows what was said beside its translation. Without a translation there is nothing to add. */
export function ShowTranscriptionItem() {
  const { t } = useTranslation();
  const isTranslated = useShownLanguage() !== "ORIGINAL";
  const isShown = useSessionStore(({ session }) => session.showOriginalTranscription) && isTranslated;
  return (
    <SidePanel.Item
      role="switch"
      aria-checked={isShown}
      title={t("sidePanel.showTranscription")}
      isDisabled={!isTranslated}
      onClick={() => saveShowOriginalTranscription(!isShown)}
      content={<Switch readOnly checked={isShown} disabled={!isTranslated} />}
    />
  );
}
