import { useTranslation } from "react-i18next";
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuTrigger,
  LineIcon,
  SidePanel,
} from "../../design-system";
import { useTranscriptStore } from "../../meeting/liveTranscript";
import {
  buildDownloadOptions,
  type TranscriptDownload,
  type TranscriptDownloadOption,
} from "../download/useTranscriptDownload";
import { Explained } from "../Explained";

/** Saves the transcript as a file, in the form that the user picks. */
export function DownloadTranscriptItem({ download }: { download: TranscriptDownload }) {
  const { t } = useTranslation();
  const row = (
    <SidePanel.Item
      title={t("transcriptView.download")}
      isDisabled={!download.visible}
      content={<LineIcon name="Download" size={16} />}
    />
  );
  if (!download.visible) {
    const reason = download.restrictedToManager
      ? t("sidePanel.downloadRestrictedToManagerTooltip")
      : t("sidePanel.downloadUnavailableTooltip");
    return <Explained reason={reason}>{row}</Explained>;
  }
  return (
    <DropdownMenu>
      <DropdownMenuTrigger asChild>{row}</DropdownMenuTrigger>
      <DropdownMenuContent align="start">
        <DownloadChoices download={download} />
      </DropdownMenuContent>
    </DropdownMenu>
  );
}

function DownloadChoices({ download }: { download: TranscriptDownload }) {
  const { t } = useTranslation();
  // While the menu is open, the first words of a meeting make its choices available.
  useTranscriptStore();
  const contents = {
    translations: t("transcriptView.contentTranslations"),
    transcripts: t("transcriptView.contentTranscripts"),
    both: t("transcriptView.contentBoth"),
  };
  const scopes = { today: t("transcriptView.todayOnly"), all: t("transcriptView.allTranscriptionHistory") };
  const hasScopes = download.hasMessagesBeforeToday();
  const label = ({ contentType, timeScope }: TranscriptDownloadOption) =>
    hasScopes ? `${contents[contentType]} · ${scopes[timeScope]}` : contents[contentType];
  return buildDownloadOptions(download).map((option) => (
    <DropdownMenuItem
      key={`${option.timeScope} ${option.contentType}`}
      disabled={option.disabled}
      title={label(option)}
      onSelect={() => download.download(option.contentType, option.timeScope)}
    />
  ));
}
