import type { ReactNode } from "react";
import { Text } from "../design-system";
import "./settings.css";

/** Rows that belong together, in one card under their title. */
export function SettingsGroup({ title, children }: { title: string; children: ReactNode }) {
  return (
    <section className="settings-group">
      {title && (
        <Text as="h2" variant="heading-6" color="muted" className="__title">
          {title}
        </Text>
      )}
      <div className="__card">{children}</div>
    </section>
  );
}
