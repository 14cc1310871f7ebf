import type { ReactNode } from "react";
import { Select } from "../../src/renderer/design-system";

export function Family({ title, children }: { title: string; children: ReactNode }) {
  return (
    <section aria-label={title}>
      <h2 className="as-heading-4">{title}</h2>
      {children}
    </section>
  );
}

export const Row = ({ children }: { children: ReactNode }) => <div className="row">{children}</div>;

export const languages = ["Czech", "English", "Brazilian Portuguese", "Japanese"].map((label) => ({
  value: label,
  label,
}));

export function LanguageSelect() {
  return (
    <Select.Input
      aria-label="Language"
      options={languages}
      defaultValue={languages[0]}
      isSearchable={false}
      menuPlacement="auto"
    />
  );
}
