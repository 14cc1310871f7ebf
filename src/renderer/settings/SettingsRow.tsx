/*
 * Lays out one line of the settings, with its label and optional description in one block and its
 * control in another.
 */
import type { ReactNode } from "react";
import { Text } from "../design-system";

interface SettingsRowProps {
  label: string;
  description?: string;
  /**
   * Null or undefined leaves out the control's box as well, as while a status is loading.
   */
  control?: ReactNode;
}

export function SettingsRow({ label, description, control }: SettingsRowProps) {
  return (
    <div className="settings-row">
      <div className="__text">
        <Text variant="small" className="__label">
          {label}
        </Text>
        {description && (
          <Text variant="small" color="muted">
            {description}
          </Text>
        )}
      </div>
      {control && <div className="__control">{control}</div>}
    </div>
  );
}
