import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import { toggleGlossaries } from "../../customizations/sectionSwitches";
import { useCustomizationsStore } from "../../customizations/store";
import { Explained } from "../Explained";
import { MeetingSidePanelSectionName } from "../panelSection";
import { CustomizationOverviewItem } from "./CustomizationOverviewItem";
import { useCustomizations } from "./CustomizationsProvider";
import { resolveCustomizationRowValue, resolveSelectedCustomizationName } from "./rowValues";
import { useSingleGlossaryId } from "./useSingleGlossaryId";

export function GlossaryItem() {
  const { t } = useTranslation();
  const { view, enabled } = useCustomizations();
  const names = useGlossaryNames();
  const single = useSingleGlossaryName();
  const noneSet = t("sidePanel.noneSet");
  return (
    <Explained reason={view.managedGroup ? t("sidePanel.managedByStyleProfile") : undefined}>
      <CustomizationOverviewItem
        title={t("sidePanel.glossaries")}
        value={enabled ? resolveCustomizationRowValue(view.glossaries.rowCounter, names, noneSet) : (single ?? noneSet)}
        hoverList={enabled ? names : undefined}
        isManaged={view.managedGroup}
        sectionName={MeetingSidePanelSectionName.GLOSSARY}
        toggle={enabled && view.glossaries}
        onToggle={toggleGlossaries}
      />
    </Explained>
  );
}

const NO_NAMES: string[] = [];

/** The names of what is in force, or of what a switched-off section remembers. All of them, or none. */
function useGlossaryNames(): string[] {
  const { t } = useTranslation();
  const { view, glossaries, hasLoadedLists } = useCustomizations();
  const remembered = useCustomizationsStore((state) => state.toggledOffGlossaryIds);
  const ofProfile = useCustomizationsStore((state) => state.activeProfile?.glossaries);
  return useMemo(() => {
    const { switchVisible, switchOn, effectiveIds } = view.glossaries;
    const ids = switchVisible && !switchOn && remembered.length > 0 ? remembered : effectiveIds;
    const privateName = hasLoadedLists ? t("sidePanel.privateGlossary") : undefined;
    const names = ids.map(
      (id) => [...glossaries, ...(ofProfile ?? [])].find((it) => it.id === id)?.name || privateName,
    );
    return names.every((name) => name !== undefined) ? names : NO_NAMES;
  }, [view, glossaries, hasLoadedLists, remembered, ofProfile, t]);
}

/** The one glossary of a meeting that can't have several. */
function useSingleGlossaryName(): string | undefined {
  const { t } = useTranslation();
  const { glossaries, loading } = useCustomizations();
  const id = useSingleGlossaryId();
  if (loading) return t("sidePanel.loading");
  return resolveSelectedCustomizationName(glossaries, id, t("sidePanel.privateGlossary"));
}
