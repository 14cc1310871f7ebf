import { useTranslation } from "react-i18next";
import { DropdownMenuRadioItem, Icon } from "../../design-system";
import { saveLanguage } from "../../session/actions";
import { DropdownSidePanelItem } from "../DropdownSidePanelItem";
import { useRole } from "../role";
import { useLanguageSelector } from "./useLanguageSelector";
import { useShownLanguage } from "./useShownLanguage";

/** What the user reads and hears. */
export function TranslationLanguageItem() {
  const { t } = useTranslation();
  const { languageLabel, targetLanguages } = useLanguageSelector();
  const language = useShownLanguage();
  const { isHistory } = useRole();
  return (
    <DropdownSidePanelItem
      title={t("sidePanel.translateOthersInto")}
      valueLabel={language === "ORIGINAL" ? t("meetings.language.original") : languageLabel(language)}
      isDisabled={isHistory}
      value={language}
      onValueChange={saveLanguage}
    >
      {targetLanguages.map(({ key, label, textOnly }) => (
        <DropdownMenuRadioItem key={key} value={key} title={label}>
          {textOnly && (
            <span className="side-panel-text-only">
              <Icon name="SpeakerX" size="tiny" accessibleName={t("sidePanel.textOnly")} />
            </span>
          )}
        </DropdownMenuRadioItem>
      ))}
    </DropdownSidePanelItem>
  );
}
