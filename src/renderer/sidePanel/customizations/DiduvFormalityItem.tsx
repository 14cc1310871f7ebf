import { useTranslation } from "react-i18next";
import type { Formality } from "../../../common/meeting";
import { DropdownMenuRadioItem } from "../../design-system";
import { saveFormality } from "../../session/actions";
import { useSessionStore } from "../../session/activeMeeting";
import { DropdownSidePanelItem } from "../DropdownSidePanelItem";
import { useRole } from "../role";

/** How translations address people. */
export function DiduvFormalityItem() {
  const { t } = useTranslation();
  const { isHost, mayEdit } = useRole();
  const { formality: own, vcaState } = useSessionStore(({ session }) => session);
  const formality = (isHost ? own : null) ?? vcaState?.remoteFormality ?? "formal";
  const labels: Record<Formality, string> = {
    formal: t("sidePanel.formalityFormal"),
    informal: t("sidePanel.formalityInformal"),
  };
  return (
    <DropdownSidePanelItem
      title={t("sidePanel.formality")}
      valueLabel={labels[formality]}
      isDisabled={!mayEdit}
      value={formality}
      onValueChange={(chosen) => saveFormality(chosen as Formality)}
    >
      <DropdownMenuRadioItem value="formal" title={labels.formal} />
      <DropdownMenuRadioItem value="informal" title={labels.informal} />
    </DropdownSidePanelItem>
  );
}
