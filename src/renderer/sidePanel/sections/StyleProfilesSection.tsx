import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { loadStyleProfiles } from "../../customizations/lists";
import { clearStyleProfileSuperseding, selectStyleProfileSuperseding } from "../../customizations/profileSwitch";
import { isStyleProfileSwitchingLocked } from "../../customizations/rules";
import { toggleStyleProfile } from "../../customizations/sectionSwitches";
import { useCustomizationsStore } from "../../customizations/store";
import { useAuthStore } from "../../stores/authStore";
import { useCustomizations } from "../customizations/CustomizationsProvider";
import { MeetingSidePanelSectionName, useMeetingSidePanelContext } from "../panelSection";
import { useRole } from "../role";
import { MeetingSidePanelSubSection } from "./MeetingSidePanelSubSection";
import { CustomizationListItem } from "./rows";
import { SectionHeaderEnd } from "./SectionHeaderEnd";
import { StyleProfileCaptions } from "./StyleProfileCaptions";

export function StyleProfilesSection() {
  const { t } = useTranslation();
  const { enabled, view } = useCustomizations();
  const isSwitching = useCustomizationsStore((state) => state.isSwitchingProfile);
  const { mayEdit } = useRole();
  const accountId = useAuthStore(({ orvel }) => orvel.accountId);
  // The names are there before anyone opens the list.
  // biome-ignore lint/correctness/useExhaustiveDependencies: who is signed in may be known only after the panel is there
  useEffect(() => {
    if (enabled) void loadStyleProfiles();
  }, [enabled, accountId]);
  if (!enabled) return null;

  const { counter, switchOn, switchDisabled } = view.profile;
  const title = t("sidePanel.styleProfiles.label");
  const toggle = {
    checked: switchOn,
    disabled: !mayEdit || switchDisabled,
    onCheckedChange: (checked: boolean) => void toggleStyleProfile(checked),
  };
  return (
    <MeetingSidePanelSubSection
      sectionName={MeetingSidePanelSectionName.STYLE_PROFILES}
      title={title}
      manage="styleProfiles"
      headerEnd={<SectionHeaderEnd title={title} counter={counter} toggle={toggle} isBusy={isSwitching} />}
    >
      <StyleProfileCaptions />
      <StyleProfileChoices mayEdit={mayEdit} />
    </MeetingSidePanelSubSection>
  );
}

function StyleProfileChoices({ mayEdit }: { mayEdit: boolean }) {
  const { t } = useTranslation();
  const { view, isStyleProfileStateSettled } = useCustomizations();
  const { changeSection } = useMeetingSidePanelContext();
  const state = useCustomizationsStore();
  const { displayedProfileId, switchOn } = view.profile;
  const isLocked =
    !mayEdit || isStyleProfileSwitchingLocked(state) || !isStyleProfileStateSettled || state.isSwitchingProfile;
  const close = () => changeSection(MeetingSidePanelSectionName.OVERVIEW, MeetingSidePanelSectionName.STYLE_PROFILES);
  const select = async (id: string) => {
    if ((await selectStyleProfileSuperseding(id)) === "applied") close();
  };
  const clear = async () => {
    if ((await clearStyleProfileSuperseding()) !== "error") close();
  };
  return (
    <div className="choices" data-disabled={!mayEdit}>
      <CustomizationListItem
        label={t("sidePanel.noneSet")}
        selected={displayedProfileId === null}
        disabled={isLocked}
        onClick={clear}
      />
      {useShownProfiles(displayedProfileId).map(({ id, name }) => (
        <CustomizationListItem
          key={id}
          label={name}
          iconName="Blocks"
          selected={id === displayedProfileId}
          disabled={isLocked}
          dimmed={!switchOn && displayedProfileId !== null}
          onClick={() => void select(id)}
        />
      ))}
    </div>
  );
}

/** The account's profiles, and before them the one in force when it isn't among them. */
function useShownProfiles(displayedId: string | null): { id: string; name: string }[] {
  const { activeProfile, toggledOffStyleProfile, styleProfiles } = useCustomizationsStore();
  if (styleProfiles.some(({ id }) => id === displayedId)) return styleProfiles;
  const displayed = [activeProfile, toggledOffStyleProfile].find((profile) => profile?.id === displayedId);
  return displayed ? [displayed, ...styleProfiles] : styleProfiles;
}
