import { useTranslation } from "react-i18next";
import { toggleSpokenTerms } from "../../customizations/sectionSwitches";
import { useCustomizationsStore } from "../../customizations/store";
import { Explained } from "../Explained";
import { MeetingSidePanelSectionName } from "../panelSection";
import { useRole } from "../role";
import { CustomizationOverviewItem } from "./CustomizationOverviewItem";
import { useCustomizations } from "./CustomizationsProvider";
import { resolveCustomizationRowValue, resolveSelectedCustomizationName } from "./rowValues";

export function SpokenTermsItem() {
  const { t } = useTranslation();
  const { view, enabled } = useCustomizations();
  return (
    <Explained reason={view.managedGroup ? t("sidePanel.managedByStyleProfile") : undefined}>
      <CustomizationOverviewItem
        title={t("sidePanel.spokenTerms")}
        value={useValue()}
        isManaged={view.managedGroup}
        sectionName={MeetingSidePanelSectionName.SPOKEN_TERMS}
        toggle={enabled && view.spokenTerms}
        onToggle={toggleSpokenTerms}
      />
    </Explained>
  );
}

function useValue(): string {
  const { t } = useTranslation();
  const { spokenTerms, loading, hasLoadedLists, enabled, view } = useCustomizations();
  const { isHost } = useRole();
  const remembered = useCustomizationsStore((state) => state.toggledOffSpokenTermsListId);
  const { switchVisible, switchOn, committedSelectedListId, rowCounter } = view.spokenTerms;
  const noneSet = t("sidePanel.noneSet");
  const nameOf = (id: string | null) => resolveSelectedCustomizationName(spokenTerms, id, t("sidePanel.privateList"));
  if (!enabled || !isHost) return loading ? t("sidePanel.loading") : (nameOf(committedSelectedListId) ?? noneSet);

  const isSwitchedOff = switchVisible && !switchOn && remembered !== null;
  const name = hasLoadedLists ? nameOf(isSwitchedOff ? remembered : committedSelectedListId) : undefined;
  return resolveCustomizationRowValue(rowCounter, name ? [name] : [], noneSet);
}
