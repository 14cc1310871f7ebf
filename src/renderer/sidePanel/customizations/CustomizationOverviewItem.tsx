import { Icon, SidePanel } from "../../design-system";
import { MoreNames } from "./MoreNames";
import { useFittingNames } from "./useFittingNames";

export interface SectionToggle {
  checked: boolean;
  disabled: boolean;
  onCheckedChange: (checked: boolean) => void;
}

interface CustomizationOverviewItemProps {
  title: string;
  value: string;
  disabled: boolean;
  onClick: () => void;
  toggle?: SectionToggle | false;
  /** What the value stands for. Of several names, as many show as there is room for. */
  hoverList?: string[];
}

const NO_NAMES: string[] = [];

/** A row of the customizations: what is in force, with the way to its list and, for some, a switch. */
export function CustomizationOverviewItem(props: CustomizationOverviewItemProps) {
  const { title, value, disabled, onClick, toggle, hoverList: names = NO_NAMES } = props;
  const { line, shown } = useFittingNames(names);
  const hidden = names.length > 1 ? names.length - shown : 0;
  const row = {
    title,
    description: (
      <span ref={line} className="__line">
        <span className="oui-truncate">{names.length > 1 ? names.slice(0, shown).join(", ") : value}</span>
        {hidden > 0 && <span className="__rest">+{hidden}</span>}
      </span>
    ),
    isDisabled: disabled,
    onClick,
    content: !disabled && <Icon name="ArrowEnd" size="tiny" />,
  };
  return (
    <div className="customization-row">
      {toggle ? <SidePanel.ItemWithSwitch {...row} switchProps={toggle} /> : <SidePanel.Item {...row} />}
      {hidden > 0 && <MoreNames names={names} hidden={hidden} onClick={disabled ? undefined : onClick} />}
    </div>
  );
}
