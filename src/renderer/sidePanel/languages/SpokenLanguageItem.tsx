import type { ReactNode } from "react";
import { Trans, useTranslation } from "react-i18next";
import { Badge, DropdownMenuRadioItem, Text, Tooltip } from "../../design-system";
import { useGate } from "../../gates/featureGates";
import { AUTO_DETECT_SPOKEN_LANGUAGE } from "../../protocol/languages";
import { saveSpokenLanguage } from "../../session/actions";
import { useSessionStore } from "../../session/activeMeeting";
import { DropdownSidePanelItem } from "../DropdownSidePanelItem";
import { useRole } from "../role";
import { useLanguageSelector } from "./useLanguageSelector";

const LANGUAGE_SELECTION_GATE = "diduv_allow_language_selection_access_code";

/** What the user speaks; the backend finds it out by itself unless it is told. */
export function SpokenLanguageItem() {
  const { t } = useTranslation();
  const { languageLabel, spokenLanguages } = useLanguageSelector();
  const spokenLanguage = useSessionStore(({ session }) => session.spokenLanguage);
  const isConnected = useSessionStore(({ session }) => session.vcaState !== null);
  const { isHistory } = useRole();
  const isOffered = useGate(LANGUAGE_SELECTION_GATE);
  return (
    <DropdownSidePanelItem
      title={t("sidePanel.spokenLanguageShort")}
      valueLabel={spokenLanguage ? languageLabel(spokenLanguage, "transcription") : t("sidePanel.autoDetect")}
      isDisabled={isHistory || !isOffered || !isConnected}
      value={spokenLanguage}
      onValueChange={saveSpokenLanguage}
    >
      <DropdownMenuRadioItem value={AUTO_DETECT_SPOKEN_LANGUAGE} title={t("sidePanel.autoDetect")} />
      {spokenLanguages.map(({ key, label, beta }) => (
        <DropdownMenuRadioItem key={key} value={key} title={label}>
          {beta && (
            <Badge variant="beta" size="small">
              {t("sidePanel.beta")}
            </Badge>
          )}
        </DropdownMenuRadioItem>
      ))}
    </DropdownSidePanelItem>
  );
}

export function SpokenLanguageAutoDetectHint() {
  const { autoDetectLanguageLabels: labels } = useLanguageSelector();
  const isChosen = useSessionStore(({ session }) => session.spokenLanguage !== "");
  if (isChosen || labels.length === 0) return null;
  return (
    <Text variant="xsmall" color="muted" className="side-panel-hint">
      <Trans
        i18nKey="sidePanel.autoDetectHelpBody"
        components={{ a: <AutoDetectLanguagesTrigger languages={labels.join(", ")} /> }}
      />
    </Text>
  );
}

/** The phrase behind which the languages stand. */
function AutoDetectLanguagesTrigger({ children, languages }: { children?: ReactNode; languages: string }) {
  return (
    <Tooltip content={languages} isHelpText maxWidth="16rem">
      {children}
    </Tooltip>
  );
}
