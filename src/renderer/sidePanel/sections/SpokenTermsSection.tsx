import { useTranslation } from "react-i18next";
import { clearSpokenTermsSuperseding, toggleSpokenTerms } from "../../customizations/sectionSwitches";
import { useCustomizationsStore } from "../../customizations/store";
import { setSpokenTermsId } from "../../stores/preferencesStore";
import { useCustomizations } from "../customizations/CustomizationsProvider";
import { MeetingSidePanelSectionName, useMeetingSidePanelContext } from "../panelSection";
import { useRole } from "../role";
import { CustomizationSelection } from "./CustomizationSelection";
import { MeetingSidePanelSubSection } from "./MeetingSidePanelSubSection";
import { ManagedByProfileBanner } from "./rows";
import { SectionHeaderEnd } from "./SectionHeaderEnd";

export function SpokenTermsSection() {
  const { t } = useTranslation();
  const { enabled, view, spokenTerms } = useCustomizations();
  const { mayEdit } = useRole();
  const { changeSection } = useMeetingSidePanelContext();
  const remembered = useCustomizationsStore((state) => state.toggledOffSpokenTermsListId);
  const { rowCounter, actualCounter, committedSelectedListId, locked, ...section } = view.spokenTerms;
  const rememberedId = enabled && !section.switchOn && section.switchVisible ? remembered : null;
  const title = t("sidePanel.spokenTerms");
  const toggle = {
    checked: section.switchOn,
    disabled: !mayEdit || section.switchDisabled,
    onCheckedChange: toggleSpokenTerms,
  };
  const choose = (id: string) => {
    if (id) setSpokenTermsId(id);
    else clearSpokenTermsSuperseding();
    changeSection(MeetingSidePanelSectionName.OVERVIEW);
  };
  return (
    <MeetingSidePanelSubSection
      sectionName={MeetingSidePanelSectionName.SPOKEN_TERMS}
      title={title}
      manage="spokenTerms"
      headerEnd={
        enabled && (
          <SectionHeaderEnd
            title={title}
            counter={rememberedId ? rowCounter : actualCounter}
            toggle={section.switchVisible && toggle}
          />
        )
      }
    >
      <ManagedByProfileBanner />
      <CustomizationSelection
        items={spokenTerms}
        selectedId={rememberedId ?? committedSelectedListId ?? ""}
        isDisabled={!mayEdit || (enabled && locked)}
        dimmed={rememberedId !== null}
        privateLabel={t("sidePanel.privateList")}
        emptyLabel={t("sidePanel.noSpokenTerms")}
        onSelect={choose}
      />
    </MeetingSidePanelSubSection>
  );
}
