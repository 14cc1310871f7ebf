import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { Alert, Button, Checkbox, Icon, type IconName, Text } from "../../design-system";
import { useCustomizations } from "../customizations/CustomizationsProvider";

interface CustomizationListItemProps {
  label: string;
  selected: boolean;
  disabled?: boolean;
  /** Remembered, but not in force. */
  dimmed?: boolean;
  iconName?: IconName;
  onClick?: () => void;
}

/** One choice of a list. */
export function CustomizationListItem(props: CustomizationListItemProps) {
  const { label, selected, disabled = false, dimmed = false, iconName, onClick } = props;
  return (
    <button
      type="button"
      className="choice-row"
      aria-pressed={selected}
      disabled={disabled}
      data-dimmed={dimmed}
      title={label}
      onClick={onClick}
    >
      <span className="__check">{selected && <Icon name="Check" size="tiny" />}</span>
      {iconName && <Icon name={iconName} size="tiny" />}
      <span className="oui-truncate" dir="auto">
        {label}
      </span>
    </button>
  );
}

interface GlossaryCheckboxRowProps {
  label: string;
  checked: boolean;
  disabled?: boolean;
  dimmed?: boolean;
  onCheckedChange?: () => void;
}

export function GlossaryCheckboxRow({ label, dimmed = false, ...checkbox }: GlossaryCheckboxRowProps) {
  return (
    <div className="check-row" data-dimmed={dimmed} title={label}>
      <Checkbox
        {...checkbox}
        size="small"
        label={
          <span className="oui-truncate" dir="auto">
            {label}
          </span>
        }
      />
    </div>
  );
}

export function SectionCaption({ children }: { children: ReactNode }) {
  return (
    <Text variant="xsmall" color="muted" className="section-caption">
      {children}
    </Text>
  );
}

/** The account's lists could not be fetched. What was there before stays. */
export function SectionRetry() {
  const { t } = useTranslation();
  const { error, loading, reload } = useCustomizations();
  if (!error) return null;
  return (
    <div className="section-retry" role="alert">
      <Text variant="xsmall" color="muted">
        {t("errorCard.network.title")}
      </Text>
      <Button size="small" isDisabled={loading} onClick={reload}>
        {t("common:action.retry")}
      </Button>
    </div>
  );
}

/** Tells who decides about the list. */
export function ManagedByProfileBanner() {
  const { t } = useTranslation();
  const { committedOwnership, profile } = useCustomizations().view;
  if (committedOwnership !== "profile" || !profile.activeName) return null;
  return <Alert message={t("sidePanel.managedByProfile", { name: profile.activeName })} />;
}
