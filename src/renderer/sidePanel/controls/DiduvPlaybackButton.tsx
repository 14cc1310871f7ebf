import { useTranslation } from "react-i18next";
import { Button } from "../../design-system";
import { saveDiduvEnabled } from "../../session/actions";
import { Explained } from "../Explained";
import { useDiduvPlaybackState } from "./playbackState";

/** Starts translated speech. Where the user must prove who they are first, that is what the press leads to. */
export function DiduvPlaybackButton() {
  const { t } = useTranslation();
  const { active, isDisabled, unavailableReason } = useDiduvPlaybackState();
  if (active) return null;
  return (
    <div className="side-panel-action">
      <Explained reason={unavailableReason}>
        <Button fullWidth size="small" variant="primary" isDisabled={isDisabled} onClick={() => saveDiduvEnabled(true)}>
          {t("sidePanel.startDiduvTranslationForMe")}
        </Button>
      </Explained>
    </div>
  );
}
