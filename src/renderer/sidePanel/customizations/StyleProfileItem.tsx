import { useTranslation } from "react-i18next";
import { toggleStyleProfile } from "../../customizations/sectionSwitches";
import { useCustomizationsStore } from "../../customizations/store";
import { MeetingSidePanelSectionName } from "../panelSection";
import { useRole } from "../role";
import { CustomizationOverviewItem } from "./CustomizationOverviewItem";
import { useCustomizations } from "./CustomizationsProvider";
import { resolveCustomizationRowValue, resolveStyleProfileRowLabel } from "./rowValues";

export function StyleProfileItem() {
  const { t } = useTranslation();
  const { enabled, view, isStyleProfileStateSettled: isSettled } = useCustomizations();
  const state = useCustomizationsStore();
  const { isHost } = useRole();
  if (!enabled) return null;

  const { activeProfile, toggledOffStyleProfile, styleProfiles } = state;
  const { displayedProfileId, counter } = view.profile;
  const displayed =
    styleProfiles.find(({ id }) => id === displayedProfileId) ?? activeProfile ?? toggledOffStyleProfile;
  const noneSet = t("sidePanel.noneSet");
  const value = isHost
    ? resolveCustomizationRowValue(counter, displayed ? [displayed.name] : [], noneSet)
    : resolveStyleProfileRowLabel({
        isSettled,
        activeName: view.profile.activeName,
        profiles: styleProfiles,
        isListMissing: state.isLoadingStyleProfiles || state.hasStyleProfilesLoadFailed,
        remoteId: state.remoteStyleProfileId,
        privateLabel: t("sidePanel.privateList"),
        noneSet,
      });
  return (
    <CustomizationOverviewItem
      title={t("sidePanel.styleProfiles.label")}
      value={value}
      sectionName={MeetingSidePanelSectionName.STYLE_PROFILES}
      toggle={view.profile}
      onToggle={(checked) => void toggleStyleProfile(checked)}
    />
  );
}
