import { type ReactNode, useState } from "react";
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuRadioGroup,
  DropdownMenuTrigger,
  Icon,
  SidePanel,
} from "../design-system";

interface DropdownSidePanelItemProps {
  title: string;
  /** The present choice in words. */
  valueLabel: string;
  isDisabled?: boolean;
  value: string;
  onValueChange: (value: string) => void;
  /** The choices, as radio items. */
  children: ReactNode;
}

/** A row that opens a menu with one choice. */
export function DropdownSidePanelItem(props: DropdownSidePanelItemProps) {
  const { title, valueLabel, isDisabled = false, value, onValueChange, children } = props;
  const [isOpen, setOpen] = useState(false);
  return (
    <DropdownMenu open={isOpen} onOpenChange={setOpen}>
      <DropdownMenuTrigger asChild>
        <SidePanel.Item
          title={title}
          description={valueLabel}
          isDisabled={isDisabled}
          content={<Icon name={isOpen ? "ChevronUp" : "ChevronDown"} size="tiny" />}
        />
      </DropdownMenuTrigger>
      <DropdownMenuContent align="start">
        <div className="side-panel-choices">
          <DropdownMenuRadioGroup value={value} onValueChange={onValueChange}>
            {children}
          </DropdownMenuRadioGroup>
        </div>
      </DropdownMenuContent>
    </DropdownMenu>
  );
}
