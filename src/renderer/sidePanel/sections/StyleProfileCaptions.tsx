import { useTranslation } from "react-i18next";
import { retryResolution } from "../../customizations/resolution";
import { useCustomizationsStore } from "../../customizations/store";
import { Button } from "../../design-system";
import { useCustomizations } from "../customizations/CustomizationsProvider";
import { SectionCaption } from "./rows";

/** What the user should know of the meeting's style profile beside its name. */
export function StyleProfileCaptions() {
  const { t } = useTranslation();
  const state = useCustomizationsStore();
  const { isStyleProfileStateSettled } = useCustomizations();
  const { usageControl, activeProfile, isLoadingStyleProfiles: isLoading } = state;
  const captions = [
    usageControl === "enforced" && t("sidePanel.styleProfiles.enforcedByOrg"),
    usageControl === "default" && activeProfile && t("sidePanel.styleProfiles.defaultByOrg"),
    isLoading && t("sidePanel.styleProfiles.loading"),
    state.hasStyleProfilesLoadFailed && !isLoading && t("sidePanel.styleProfiles.loadError"),
    state.hasSwitchActionFailed &&
      (state.isSwitchTargetUnavailable
        ? t("sidePanel.styleProfiles.unavailableError")
        : t("sidePanel.styleProfiles.actionError")),
  ].filter((caption) => typeof caption === "string");
  return (
    <div role="status" className="contents">
      {captions.map((caption) => (
        <SectionCaption key={caption}>{caption}</SectionCaption>
      ))}
      {!isStyleProfileStateSettled && state.hasResolutionFailed && <ResolutionError />}
    </div>
  );
}

function ResolutionError() {
  const { t } = useTranslation();
  return (
    <>
      <SectionCaption>{t("sidePanel.styleProfiles.resolutionError")}</SectionCaption>
      <div>
        <Button variant="ghost" size="small" onClick={() => void retryResolution()}>
          {t("sidePanel.styleProfiles.retry")}
        </Button>
      </div>
    </>
  );
}
