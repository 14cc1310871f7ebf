import { useTranslation } from "react-i18next";
import { toggleGlossaries } from "../../customizations/sectionSwitches";
import { setGlossaryId, setGlossaryIds } from "../../stores/preferencesStore";
import { useCustomizations } from "../customizations/CustomizationsProvider";
import { useSingleGlossaryId } from "../customizations/useSingleGlossaryId";
import { MeetingSidePanelSectionName } from "../panelSection";
import { useRole } from "../role";
import { CustomizationSelection } from "./CustomizationSelection";
import { GlossaryMultiSelection, useRememberedGlossaryIds } from "./GlossaryMultiSelection";
import { MeetingSidePanelSubSection } from "./MeetingSidePanelSubSection";
import { ManagedByProfileBanner, SectionCaption } from "./rows";
import { SectionHeaderEnd } from "./SectionHeaderEnd";

export function GlossarySection() {
  const { t } = useTranslation();
  const { enabled, view } = useCustomizations();
  const { mayEdit } = useRole();
  const { rowCounter, actualCounter, switchVisible, switchOn, switchDisabled, disabledReason } = view.glossaries;
  const isRemembering = useRememberedGlossaryIds(view.glossaries).length > 0;
  const title = t("sidePanel.glossaries");
  const toggle = { checked: switchOn, disabled: !mayEdit || switchDisabled, onCheckedChange: toggleGlossaries };
  return (
    <MeetingSidePanelSubSection
      sectionName={MeetingSidePanelSectionName.GLOSSARY}
      title={title}
      manage="glossary"
      headerEnd={
        enabled && (
          <SectionHeaderEnd
            title={title}
            counter={isRemembering ? rowCounter : actualCounter}
            toggle={switchVisible && toggle}
          />
        )
      }
    >
      <ManagedByProfileBanner />
      {enabled && disabledReason && <SectionCaption>{t("sidePanel.glossarySelectFirst")}</SectionCaption>}
      {enabled ? <GlossaryMultiSelection mayEdit={mayEdit} /> : <SingleGlossary mayEdit={mayEdit} />}
    </MeetingSidePanelSubSection>
  );
}

/** Where the meeting can have one glossary only. */
function SingleGlossary({ mayEdit }: { mayEdit: boolean }) {
  const { t } = useTranslation();
  const { glossaries } = useCustomizations();
  return (
    <CustomizationSelection
      items={glossaries}
      selectedId={useSingleGlossaryId()}
      isDisabled={!mayEdit}
      privateLabel={t("sidePanel.privateGlossary")}
      emptyLabel={t("sidePanel.noGlossaries")}
      onSelect={chooseSingleGlossary}
    />
  );
}

/** The setting for several glossaries counts at the next start, so it has to follow. */
function chooseSingleGlossary(id: string): void {
  setGlossaryId(id);
  setGlossaryIds(id ? [id] : []);
}
