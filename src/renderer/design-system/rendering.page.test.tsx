/*
 * Guards the cost of updating a long transcript: changing one row must render that row alone and
 * must not grow the page's style sheets. Each row is memoized and holds a profiler that records
 * its id on rendering. The test changes rows through a function that the page component exposes,
 * then compares the recorded ids.
 */
import { memo, Profiler, useState } from "react";
import { expect, test } from "vitest";
import { render } from "vitest-browser-react";
import { Avatar, Badge, Button, DesignSystemProvider, Icon, Text, Tooltip } from ".";

interface Row {
  id: number;
  text: string;
}

const rendered: string[] = [];

const TranscriptRow = memo(({ row }: { row: Row }) => (
  <Profiler id={String(row.id)} onRender={(id) => rendered.push(id)}>
    <Avatar displayName={`Speaker ${row.id}`} size="small" />
    <Badge variant="neutral">Czech</Badge>
    <Text variant="small">{row.text}</Text>
    <Tooltip content="Copy the sentence">
      <Button size="small" variant="ghost" aria-label="Copy">
        <Icon name="Copy" />
      </Button>
    </Tooltip>
  </Profiler>
));

let say: (id: number, text: string) => void;

function Page() {
  const [rows, setRows] = useState(() => Array.from({ length: 400 }, (_, id) => ({ id, text: "…" })));
  // Unchanged rows keep their object identity, which is what lets `memo` skip them; copying every
  // row would render all 400.
  say = (id, text) => setRows((current) => current.map((row) => (row.id === id ? { id, text } : row)));
  return (
    <DesignSystemProvider inlineSprite>
      {rows.map((row) => (
        <TranscriptRow key={row.id} row={row} />
      ))}
    </DesignSystemProvider>
  );
}

test("of 400 transcript rows a change renders one, and adds no style rules", async () => {
  const screen = await render(<Page />);
  const styles = () => [...document.styleSheets].map((sheet) => sheet.cssRules.length);
  const before = styles();
  for (const [id, text] of [
    [399, "Good"],
    [399, "Good morning"],
    [7, "Hello"],
  ] as const) {
    // Drops the ids from the first render or the previous step, so the list holds only what this
    // change caused.
    rendered.length = 0;
    say(id, text);
    await expect.element(screen.getByText(text, { exact: true })).toBeInTheDocument();
    expect(rendered).toEqual([String(id)]);
  }
  // Holds one rule count per sheet, so both an added rule and an added sheet would show.
  expect(styles()).toEqual(before);
});
