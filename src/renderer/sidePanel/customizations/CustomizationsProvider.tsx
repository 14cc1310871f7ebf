import { createContext, type ReactNode, useContext, useEffect, useMemo } from "react";
import { useTranslation } from "react-i18next";
import type { CustomizationOption } from "../../../common/customizations";
import { CUSTOMIZATIONS_GATE } from "../../customizations/gate";
import { loadCustomizationLists } from "../../customizations/lists";
import { isStyleProfileStateSettled, isStyleProfileSwitchingLocked } from "../../customizations/rules";
import { INITIAL } from "../../customizations/state";
import { clearCustomizationLists, useCustomizationsStore } from "../../customizations/store";
import { type CustomizationsView, deriveCustomizationsView } from "../../customizations/view";
import { useGate } from "../../gates/featureGates";
import { useSessionStore } from "../../session/activeMeeting";
import { useAuthStore } from "../../stores/authStore";
import { usePreferencesStore } from "../../stores/preferencesStore";
import { MeetingSidePanelSectionName, useMeetingSidePanelContext } from "../panelSection";
import { useRole } from "../role";

interface CustomizationsContextValue {
  glossaries: CustomizationOption[];
  spokenTerms: CustomizationOption[];
  loading: boolean;
  error: string | null;
  hasLoadedLists: boolean;
  reload(): void;
  /** Several glossaries, section switches and style profiles are there. */
  enabled: boolean;
  view: CustomizationsView;
  isStyleProfileStateSettled: boolean;
}

const reload = () => void loadCustomizationLists();

/** What shows before anything is known. */
const EMPTY_VIEW = deriveCustomizationsView({
  ...INITIAL,
  isMultiEnabled: false,
  privateGlossaryLabel: "",
  userSpokenTermsListId: null,
  isStyleProfileStateSettled: false,
  isStyleProfileSwitchingLocked: false,
  toggledOffGlossaryCount: 0,
});

const CustomizationsContext = createContext<CustomizationsContextValue>({
  glossaries: [],
  spokenTerms: [],
  loading: false,
  error: null,
  hasLoadedLists: false,
  reload,
  enabled: false,
  view: EMPTY_VIEW,
  isStyleProfileStateSettled: false,
});

export const useCustomizations = () => useContext(CustomizationsContext);

/** Keeps the account's lists at hand while the panel is there, and makes one view of everything that is in force. */
export function CustomizationsProvider({ children }: { children: ReactNode }) {
  useLists();
  const { t } = useTranslation();
  const state = useCustomizationsStore();
  const enabled = useGate(CUSTOMIZATIONS_GATE);
  const userSpokenTermsListId = useSpokenTermsInForce();
  const privateGlossaryLabel = t("sidePanel.privateGlossary");
  const value = useMemo(() => {
    const isSettled = isStyleProfileStateSettled(state, enabled);
    const view = deriveCustomizationsView({
      ...state,
      isMultiEnabled: enabled,
      privateGlossaryLabel,
      userSpokenTermsListId,
      isStyleProfileStateSettled: isSettled,
      isStyleProfileSwitchingLocked: isStyleProfileSwitchingLocked(state),
      toggledOffGlossaryCount: state.toggledOffGlossaryIds.length,
    });
    return {
      glossaries: state.glossaries,
      spokenTerms: state.spokenTerms,
      loading: state.isLoading,
      error: state.error,
      hasLoadedLists: state.hasLoadedGlossaries,
      reload,
      enabled,
      view,
      isStyleProfileStateSettled: isSettled,
    };
  }, [state, enabled, userSpokenTermsListId, privateGlossaryLabel]);
  return <CustomizationsContext value={value}>{children}</CustomizationsContext>;
}

/** The translation manager's own list; without one, that which somebody has left in force. */
function useSpokenTermsInForce(): string | null {
  const { isHost } = useRole();
  const own = usePreferencesStore(({ preferences }) => preferences.spokenTermsId);
  const echoed = useSessionStore(({ session }) => session.vcaState?.remoteSpokenTermsId ?? null);
  return (isHost && own) || echoed;
}

function useLists(): void {
  const { changeSection } = useMeetingSidePanelContext();
  const isSignedIn = useAuthStore(({ orvel }) => orvel.signedIn);
  const environment = usePreferencesStore(({ preferences }) => preferences.environment);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each environment has lists of its own
  useEffect(() => {
    if (isSignedIn) {
      reload();
      return;
    }
    changeSection(MeetingSidePanelSectionName.OVERVIEW);
    clearCustomizationLists();
  }, [isSignedIn, environment, changeSection]);
}
