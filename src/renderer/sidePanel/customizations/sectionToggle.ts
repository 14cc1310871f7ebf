import type { SectionToggle } from "./CustomizationOverviewItem";

interface SwitchView {
  switchVisible?: boolean;
  switchOn: boolean;
  switchDisabled: boolean;
  disabledReason: string | null;
}

/** A row's switch. Where there is nothing yet to switch on, it leads to the list. */
export function sectionToggle(
  { switchVisible = true, switchOn, switchDisabled, disabledReason }: SwitchView,
  mayEdit: boolean,
  openSection: () => void,
  onCheckedChange: (checked: boolean) => void,
): SectionToggle | false {
  const hasNothing = disabledReason === "selectFirst";
  return (
    switchVisible && {
      checked: switchOn,
      disabled: !mayEdit || (switchDisabled && !hasNothing),
      onCheckedChange: (checked) => (checked && hasNothing ? openSection() : onCheckedChange(checked)),
    }
  );
}
