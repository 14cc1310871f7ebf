import { useTranslation } from "react-i18next";
import type { CustomizationOption } from "../../../common/customizations";
import { useCustomizations } from "../customizations/CustomizationsProvider";
import { CustomizationListItem, SectionCaption, SectionRetry } from "./rows";

interface CustomizationSelectionProps {
  items: CustomizationOption[];
  selectedId: string;
  isDisabled: boolean;
  /** What is selected is only remembered. */
  dimmed?: boolean;
  /** Stands for a choice that the account's list doesn't hold. */
  privateLabel: string;
  emptyLabel: string;
  /** Gets the empty id for none. */
  onSelect: (id: string) => void;
}

/** A list of which one entry can be in force. */
export function CustomizationSelection(props: CustomizationSelectionProps) {
  const { items, selectedId, isDisabled, dimmed = false, privateLabel, emptyLabel, onSelect } = props;
  const { t } = useTranslation();
  const { loading } = useCustomizations();
  const isForeign = selectedId !== "" && !items.some(({ id }) => id === selectedId);
  const shown = isForeign ? [{ id: selectedId, name: privateLabel }, ...items] : items;
  const row = (id: string, name: string) => (
    <CustomizationListItem
      key={id}
      label={name}
      selected={id === selectedId}
      disabled={isDisabled || (isForeign && id === selectedId)}
      dimmed={dimmed}
      onClick={() => onSelect(id)}
    />
  );
  return (
    <div className="choices" data-disabled={isDisabled}>
      {row("", t("sidePanel.noneSet"))}
      {loading ? <SectionCaption>{t("sidePanel.loading")}</SectionCaption> : shown.map(({ id, name }) => row(id, name))}
      {!loading && shown.length === 0 && <SectionCaption>{emptyLabel}</SectionCaption>}
      <SectionRetry />
    </div>
  );
}
