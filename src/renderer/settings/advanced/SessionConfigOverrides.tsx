/*
 * Edits a list of key and value pairs as a local draft and hands it to the store at chosen
 * moments. Typing changes the draft alone; leaving a field or removing a row passes the whole list
 * on. The rows keep no state themselves and report upwards by their position in the list.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Button, Icon, Text, Textfield } from "../../design-system";
import {
  type SessionOverride,
  setDevSessionOverrides,
  useDevSessionOverridesStore,
} from "../../stores/devSessionOverrides";

/** Options that a developer adds to the meeting's configuration. What is typed counts once its field is left. */
export function SessionConfigOverrides() {
  const { t } = useTranslation();
  // The store is read once, when the editor mounts. Later changes to the store don't reach the
  // draft, and the next save replaces them.
  const [rows, setRows] = useState(() => useDevSessionOverridesStore.getState().rows);
  // Replaces the named fields of one row and keeps the rest: with two rows, change(1, { value:
  // "false" }) leaves row 0 and the key of row 1 as they were.
  const change = (at: number, fields: Partial<SessionOverride>) =>
    setRows(rows.map((row, index) => (index === at ? { ...row, ...fields } : row)));
  // Saves at once, because no field is left that could do it on blur. The same list goes to both
  // the draft and the store, since rows still holds the old one until the next render.
  const remove = (at: number) => {
    const others = rows.filter((_, index) => index !== at);
    setRows(others);
    setDevSessionOverrides(others);
  };
  return (
    <div className="session-overrides">
      <Text variant="small" className="font-medium">
        {t("settings.developer.overrides.label")}
      </Text>
      <Text variant="small" color="muted">
        {t("settings.developer.overrides.description")}
      </Text>
      {rows.map((row, index) => (
        <OverrideRow
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is what stands in its place; it has nothing else of its own.
          key={index}
          row={row}
          onChange={(fields) => change(index, fields)}
          onLeave={() => setDevSessionOverrides(rows)}
          onRemove={() => remove(index)}
        />
      ))}
      <Button size="small" onClick={() => setRows([...rows, { key: "", value: "" }])}>
        {t("settings.developer.overrides.add")}
      </Button>
    </div>
  );
}

interface OverrideRowProps {
  row: SessionOverride;
  /**
   * Carries just the field that was typed in, to be merged into the row.
   */
  onChange: (fields: Partial<SessionOverride>) => void;
  /**
   * Saves the whole list, not this row alone. A row that was just added therefore reaches the
   * store, even if empty, once one of its fields is left.
   */
  onLeave: () => void;
  onRemove: () => void;
}

const PLACEHOLDERS = { key: "session.stream.use.end2end.model", value: "true" };

function OverrideRow({ row, onChange, onLeave, onRemove }: OverrideRowProps) {
  const { t } = useTranslation();
  return (
    <div className="__row">
      {(["key", "value"] as const).map((name) => (
        <Textfield.Root key={name} size="small">
          <Textfield.Input
            aria-label={t(`settings.developer.overrides.${name}Aria`)}
            placeholder={PLACEHOLDERS[name]}
            spellCheck={false}
            value={row[name]}
            onChange={({ target }) => onChange({ [name]: target.value })}
            onBlur={onLeave}
          />
        </Textfield.Root>
      ))}
      <Button variant="ghost" size="small" aria-label={t("settings.developer.overrides.removeAria")} onClick={onRemove}>
        <Icon name="XMark" />
      </Button>
    </div>
  );
}
