import { useTranslation } from "react-i18next";
import type { TranscriptMessage } from "../../common/history";
import { LineIcon, SidePanel } from "../design-system";
import { useSessionStore } from "../session/activeMeeting";
import { useAuthStore } from "../stores/authStore";
import { useUiStore } from "../stores/uiStore";
import { BecomeTranslationManagerItem } from "./controls/BecomeTranslationManagerItem";
import { DiduvPlaybackButton } from "./controls/DiduvPlaybackButton";
import { DiduvPlaybackItem } from "./controls/DiduvPlaybackItem";
import { DownloadTranscriptItem } from "./controls/DownloadTranscriptItem";
import { PauseTranslationItem } from "./controls/PauseTranslationItem";
import { isTranslationStopped, useIsVoiced } from "./controls/playbackState";
import { TranslationAudioMixer } from "./controls/TranslationAudioMixer";
import { useCustomizations } from "./customizations/CustomizationsProvider";
import { DiduvFormalityItem } from "./customizations/DiduvFormalityItem";
import { GlossaryItem } from "./customizations/GlossaryItem";
import { SpokenTermsItem } from "./customizations/SpokenTermsItem";
import { StyleProfileItem } from "./customizations/StyleProfileItem";
import { useTranscriptDownload } from "./download/useTranscriptDownload";
import { Explained } from "./Explained";
import { ShowTranscriptionItem } from "./languages/ShowTranscriptionItem";
import { SpokenLanguageAutoDetectHint, SpokenLanguageItem } from "./languages/SpokenLanguageItem";
import { TranslationLanguageItem } from "./languages/TranslationLanguageItem";
import { MeetingSidePanelSectionName } from "./panelSection";
import { useRole } from "./role";

const icon = (name: "Speech" | "Language" | "Sliders" | "StarsWithRows") => <LineIcon name={name} size={18} />;

/** All that can be seen and changed of the meeting: first what is the user's own, then what holds for everyone. */
export function Overview({ historyMessages }: { historyMessages: TranscriptMessage[] }) {
  const { t } = useTranslation();
  const { isHistory, isHostView } = useRole();
  return (
    <SidePanel.Section sectionName={MeetingSidePanelSectionName.OVERVIEW}>
      <SidePanel.ItemGroup variant="grouped" title={t("sidePanel.groupYouSpeak")} headerIcon={icon("Speech")}>
        <SpokenLanguageItem />
      </SidePanel.ItemGroup>
      <SpokenLanguageAutoDetectHint />
      <SidePanel.ItemGroup variant="grouped" title={t("sidePanel.groupWhatYouHear")} headerIcon={icon("Language")}>
        <TranslationLanguageItem />
        <ShowTranscriptionItem />
        {!isHistory && <DiduvPlaybackItem />}
        {!isHistory && <Mixer />}
        {!isHistory && <DiduvPlaybackButton />}
      </SidePanel.ItemGroup>
      <SidePanel.ItemGroup
        variant="grouped"
        title={t("sidePanel.groupTranslationControls")}
        titleTooltip={<div className="max-w-56">{t("sidePanel.translationControlsStopResumeTooltip")}</div>}
        headerIcon={icon("Sliders")}
      >
        <BecomeTranslationManagerItem />
        <Download historyMessages={historyMessages} />
        {isHostView && <PauseTranslationItem />}
      </SidePanel.ItemGroup>
      {isHostView && <Customizations />}
      <div className="h-6" />
    </SidePanel.Section>
  );
}

/** There is something to mix while the user hears translations. */
function Mixer() {
  const { t } = useTranslation();
  const { diduvPlaybackAvailable, diduvEnabled, vcaState } = useSessionStore(({ session }) => session);
  const isSignedIn = useAuthStore(({ orvel }) => orvel.signedIn);
  const isVoiced = useIsVoiced();
  if (!isVoiced || !isSignedIn || !diduvPlaybackAvailable || !diduvEnabled) return null;
  const isStopped = isTranslationStopped(vcaState);
  return (
    <Explained reason={isStopped ? t("sidePanel.diduvUnavailableWhileStopped") : undefined}>
      <TranslationAudioMixer disabled={isStopped} />
    </Explained>
  );
}

function Download({ historyMessages }: { historyMessages: TranscriptMessage[] }) {
  const meeting = useUiStore((state) => state.openedMeeting);
  return <DownloadTranscriptItem download={useTranscriptDownload(meeting, historyMessages)} />;
}

function Customizations() {
  const { t } = useTranslation();
  const { managedGroup } = useCustomizations().view;
  const isSignedIn = useAuthStore(({ orvel }) => orvel.signedIn);
  return (
    <SidePanel.ItemGroup
      variant="grouped"
      title={t("sidePanel.groupCustomizationsForEveryone")}
      headerIcon={icon("StarsWithRows")}
    >
      <Explained reason={isSignedIn ? undefined : t("sidePanel.customizationsSignInTooltip")}>
        <div className="customization-rows" inert={!isSignedIn}>
          <StyleProfileItem />
          <div className="__managed" data-managed={managedGroup}>
            <GlossaryItem />
            <SpokenTermsItem />
          </div>
        </div>
      </Explained>
      <DiduvFormalityItem />
    </SidePanel.ItemGroup>
  );
}
