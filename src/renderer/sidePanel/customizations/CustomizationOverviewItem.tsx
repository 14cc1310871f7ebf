import { Icon, SidePanel } from "../../design-system";
import { type SectionName, useMeetingSidePanelContext } from "../panelSection";
import { useRole } from "../role";
import { MoreNames } from "./MoreNames";
import { useFittingNames } from "./useFittingNames";

/** A section's switch, as the customizations' view has it. */
interface SectionSwitch {
  switchVisible?: boolean;
  switchOn: boolean;
  switchDisabled: boolean;
  disabledReason: string | null;
}

interface CustomizationOverviewItemProps {
  title: string;
  value: string;
  /** What the value stands for. Of several names, as many show as there is room for. */
  hoverList?: string[];
  /** The list that a press on the row opens. */
  sectionName: SectionName;
  /** A style profile decides. */
  isManaged?: boolean;
  toggle?: SectionSwitch | false;
  onToggle: (checked: boolean) => void;
}

const NO_NAMES: string[] = [];

/** A row of the customizations: what is in force, with the way to its list and, for some, a switch. */
export function CustomizationOverviewItem(props: CustomizationOverviewItemProps) {
  const { title, value, hoverList: names = NO_NAMES, sectionName, isManaged = false, toggle, onToggle } = props;
  const { previousSectionName, changeSection } = useMeetingSidePanelContext();
  const { mayEdit } = useRole();
  const { line, shown } = useFittingNames(names);
  const hidden = names.length > 1 ? names.length - shown : 0;
  const isDisabled = !mayEdit || isManaged;
  const open = () => changeSection(sectionName);
  const row = {
    title,
    description: (
      <span ref={line} className="__line">
        <span className="oui-truncate" dir="auto">
          {names.length > 1 ? names.slice(0, shown).join(", ") : value}
        </span>
        {hidden > 0 && <span className="__rest">+{hidden}</span>}
      </span>
    ),
    isDisabled,
    autoFocus: previousSectionName === sectionName,
    onClick: open,
    content: !isDisabled && <Icon name="ArrowEnd" size="tiny" />,
  };
  return (
    <div className="customization-row">
      {toggle && toggle.switchVisible !== false ? (
        <SidePanel.ItemWithSwitch {...row} switchProps={switchProps(toggle, mayEdit, open, onToggle)} />
      ) : (
        <SidePanel.Item {...row} />
      )}
      {hidden > 0 && <MoreNames names={names} hidden={hidden} onClick={isDisabled ? undefined : open} />}
    </div>
  );
}

/** Where there is nothing yet to switch on, the switch leads to the list. */
function switchProps(
  { switchOn, switchDisabled, disabledReason }: SectionSwitch,
  mayEdit: boolean,
  open: () => void,
  onToggle: (checked: boolean) => void,
) {
  const hasNothing = disabledReason === "selectFirst";
  return {
    checked: switchOn,
    disabled: !mayEdit || (switchDisabled && !hasNothing),
    onCheckedChange: (checked: boolean) => (checked && hasNothing ? open() : onToggle(checked)),
  };
}
