import { Select } from "../design-system";

export interface SettingsOption {
  value: string;
  label: string;
}

interface SettingsSelectProps {
  label: string;
  options: readonly SettingsOption[];
  /** Always one of the options. */
  value: SettingsOption | undefined;
  onChange: (value: string) => void;
  disabled?: boolean;
}

/** The box reports nothing when it is cleared, and a list where several may be chosen. */
const isSingleSelectOption = (chosen: unknown): chosen is SettingsOption =>
  typeof chosen === "object" && chosen !== null && !Array.isArray(chosen);

/** One choice in a row of the settings. */
export const SettingsSelect = ({ label, options, value, onChange, disabled }: SettingsSelectProps) => (
  <div className="settings-select">
    <Select.Root size="small" disabled={disabled}>
      <Select.Input
        aria-label={label}
        options={options}
        value={value}
        isSearchable={false}
        placeholder=""
        menuPlacement="auto"
        wrapsText
        onChange={(chosen) => isSingleSelectOption(chosen) && onChange(chosen.value)}
      />
    </Select.Root>
  </div>
);
