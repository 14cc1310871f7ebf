import { type CounterView, renderCounterView } from "../../customizations/counter";
import { Switch, Text } from "../../design-system";

interface SectionHeaderEndProps {
  title: string;
  counter: CounterView;
  /** Absent while a style profile has taken the section over. */
  toggle?: { checked: boolean; disabled: boolean; onCheckedChange: (checked: boolean) => void } | false;
  /** The switch can't be used only because its last press is still being carried out. */
  isBusy?: boolean;
}

/** How much of the section is in force, and its switch. */
export function SectionHeaderEnd({ title, counter, toggle, isBusy = false }: SectionHeaderEndProps) {
  return (
    <span className="section-header-end" data-busy={isBusy}>
      <Text as="span" variant="xsmall" color="muted" className="tabular-nums">
        {renderCounterView(counter)}
      </Text>
      {toggle && <Switch {...toggle} label={title} showLabel={false} />}
    </span>
  );
}
