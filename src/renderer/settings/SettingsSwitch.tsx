/*
 * Puts a labelled switch into a settings row; the caller holds the state, and the switch hides its
 * own label because the row already shows it.
 */
import { Switch } from "../design-system";
import { SettingsRow } from "./SettingsRow";

interface SettingsSwitchProps {
  label: string;
  description: string;
  checked: boolean;
  onChange: (on: boolean) => void;
}

/** A row whose control is a switch. */
export const SettingsSwitch = ({ label, description, checked, onChange }: SettingsSwitchProps) => (
  <SettingsRow
    label={label}
    description={description}
    control={<Switch label={label} showLabel={false} checked={checked} onCheckedChange={onChange} />}
  />
);
