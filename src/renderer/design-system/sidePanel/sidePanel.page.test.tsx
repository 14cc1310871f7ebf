/*
 * Runs the side panel in a real page, because focus, visibility, bubbling clicks and pointer
 * positions decide the results. Two small wrappers hold the state that the components leave to
 * their caller: whether the switch is on, and the panel's width. The mocks are shared by the whole
 * module, so tests that count their calls clear them first.
 */
import { useState } from "react";
import { describe, expect, test, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { DesignSystemProvider, SidePanel, Switch } from "..";

const onCheckedChange = vi.fn();

/**
 * Plays the caller of a controlled switch. The mock records each change before the state takes it,
 * so a test can compare the number of calls with the outcome.
 */
function Row(props: React.ComponentProps<typeof SidePanel.ItemWithSwitch>) {
  const [checked, setChecked] = useState(false);
  const change = (next: boolean) => {
    onCheckedChange(next);
    setChecked(next);
  };
  return <SidePanel.ItemWithSwitch title="Glossaries" {...props} switchProps={{ checked, onCheckedChange: change }} />;
}

describe("a row with a switch", () => {
  test.each([
    ["its title", ".__title"],
    ["its switch", ".Switch"],
    ["the area round the switch", ".__switch-container"],
  ])("is toggled exactly once by a press on %s, and the switch has the focus", async (_, place) => {
    onCheckedChange.mockClear();
    const screen = await render(<Row />);
    // A press goes to the middle by default, where it could hit the switch; the corner belongs to
    // the container alone.
    const position = place === ".__switch-container" ? { x: 1, y: 1 } : undefined;
    await userEvent.click(screen.container.querySelector(place)!, { position });
    const toggle = screen.getByRole("switch", { name: "Glossaries" });
    await expect.element(toggle).toBeChecked();
    // A press handled both by the switch and by the area round it would show up as a second entry.
    expect(onCheckedChange.mock.calls).toEqual([[true]]);
    expect(document.activeElement).toBe(toggle.element());
  });

  test.each([{ onClick: () => {} }, { isDisabled: true }])("does not toggle with %j", async (props) => {
    onCheckedChange.mockClear();
    const { container } = await render(<Row {...props} />);
    container.querySelector<HTMLElement>(".Button")!.click();
    // A scripted click has the container itself as its target, so it counts as the empty area and
    // only `rowToggles` holds it back.
    container.querySelector<HTMLElement>(".__switch-container")!.click();
    expect(onCheckedChange).not.toHaveBeenCalled();
  });
});

test("a switch that only shows its state can stand in a row that is a switch itself", async () => {
  const onClick = vi.fn();
  const screen = await render(
    <SidePanel.Item
      title="Transcription"
      role="switch"
      aria-checked
      onClick={onClick}
      content={<Switch checked readOnly />}
    />,
  );
  // The row is the switch here; the read-only one inside it must not add a second of that role.
  expect(screen.getByRole("switch").elements().length).toBe(1);
  // The press lands on the inner switch and has to bubble up to the row's handler, once.
  await userEvent.click(screen.container.querySelector(".Switch")!);
  expect(onClick).toHaveBeenCalledOnce();
});

test("a collapsed panel shows the icons of its rows, and nothing of a group without any", async () => {
  const screen = await render(
    <SidePanel.Panel expanded={false}>
      <SidePanel.ItemGroup title="With an icon" variant="grouped">
        <SidePanel.ItemWithSwitch title="Voice" iconName="SpeakerWave" aria-label="Voice" />
        <SidePanel.Item title="Terms" />
      </SidePanel.ItemGroup>
      <SidePanel.ItemGroup title="Without" data-testid="without">
        <SidePanel.ItemWithSwitch title="Glossaries" />
      </SidePanel.ItemGroup>
    </SidePanel.Panel>,
  );
  // "Terms" has no icon and renders nothing, which leaves one button. The group is found by its
  // `aria-label`, as a collapsed heading has no text to refer to.
  expect(screen.getByRole("group", { name: "With an icon" }).getByRole("button").elements().length).toBe(1);
  // The group's wrapper and divider are rendered even here, so the check is for visibility and not
  // for presence.
  await expect.element(screen.getByTestId("without")).not.toBeVisible();
});

test("a group whose rows are all absent is not shown, and a row may say 0", async () => {
  // With no `Panel` round them the groups read the context's default, which is expanded.
  const screen = await render(
    <>
      <SidePanel.ItemGroup title="Empty">{null}</SidePanel.ItemGroup>
      <SidePanel.ItemGroup title="Full" variant="grouped">
        <SidePanel.Item title="Terms" description={0} />
        <SidePanel.Item title="Styles" description="" />
      </SidePanel.ItemGroup>
    </>,
  );
  await expect.element(screen.getByText("Empty")).not.toBeVisible();
  const rows = screen.getByRole("group", { name: "Full" }).getByRole("button").elements();
  expect(rows.map((row) => row.textContent)).toEqual(["Terms 0", "Styles"]);
});

const onResizeFinished = vi.fn();

/**
 * Passes the reported width back, as the resizer needs. The container is held in state and not in
 * a ref, so that the resizer renders again once the element exists.
 */
function ResizablePanel() {
  const [width, setWidth] = useState(300);
  const [container, setContainer] = useState<HTMLElement | null>(null);
  return (
    <div ref={setContainer} data-testid="container" style={{ position: "relative", width: 800, height: 100 }}>
      <SidePanel.Resizer {...{ container, width, onResizeFinished }} onWidthChange={setWidth} />
    </div>
  );
}

describe("the resizer", () => {
  // Presses the handle, moves to 400 and returns with the drag still running. The container is 800
  // px wide, so 400 is the same width from either edge and the step serves both directions.
  async function drag(dir: "ltr" | "rtl" = "ltr") {
    onResizeFinished.mockClear();
    const screen = await render(
      <DesignSystemProvider dir={dir}>
        <ResizablePanel />
      </DesignSystemProvider>,
    );
    const container = screen.getByTestId("container").element() as HTMLElement;
    const handle = screen.getByRole("slider", { name: "Resize panel" });
    // `x` counts from the container's left edge, and 1 for `buttons` means that the main button is
    // held.
    const move = (x: number, buttons = 1) => {
      const clientX = container.getBoundingClientRect().left + x;
      container.dispatchEvent(new MouseEvent("mousemove", { clientX, buttons, bubbles: true }));
    };
    handle.element().dispatchEvent(new MouseEvent("mousedown", { bubbles: true, cancelable: true }));
    // The effect that follows the press sets the cursor and attaches the listeners together, so
    // waiting for the cursor makes sure that the first move is heard.
    await expect.poll(() => container.style.cursor).toBe("col-resize");
    move(400);
    // The final report takes its width from the latest render, so 400 has to arrive before the
    // release.
    await expect.element(handle).toHaveAttribute("aria-valuenow", "400");
    return { container, handle, move };
  }

  test.each([
    ["a release outside its container", () => window.dispatchEvent(new MouseEvent("mouseup"))],
    ["a move without a pressed button", (move: (x: number, buttons: number) => void) => move(350, 0)],
  ])("stops following the pointer after %s", async (_, release) => {
    const { container, handle, move } = await drag();
    release(move);
    // By now nobody may be listening: a drag still running would turn 450 into a width of 350, and
    // the release after it would report a second time.
    move(450);
    window.dispatchEvent(new MouseEvent("mouseup"));
    expect(onResizeFinished.mock.calls).toEqual([[300, 400]]);
    expect(container.style.cursor).toBe("");
    await expect.element(handle).toHaveAttribute("aria-valuenow", "400");
  });

  test("measures from the other edge when the page runs right to left", async () => {
    const { handle, move } = await drag("rtl");
    // Measured from the right this would be 540 and stop at the maximum of 450, so 260 shows that
    // the edge has changed.
    move(260);
    await expect.element(handle).toHaveAttribute("aria-valuenow", "260");
  });
});
