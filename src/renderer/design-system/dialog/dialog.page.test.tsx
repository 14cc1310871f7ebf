import { type ReactNode, useState } from "react";
import { afterEach, describe, expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import {
  Button,
  Dialog,
  DialogBody,
  DialogContent,
  type DialogContentProps,
  DialogHeaderImage,
  Select,
  Toaster,
  toast,
} from "..";

const onOpenChange = vi.fn();

afterEach(() => onOpenChange.mockClear());

function TestDialog(props: DialogContentProps) {
  const [isOpen, setOpen] = useState(false);
  const change = (open: boolean) => {
    onOpenChange(open);
    setOpen(open);
  };
  return (
    <div id="root">
      <Button onClick={() => setOpen(true)}>Open</Button>
      <Dialog open={isOpen} onOpenChange={change}>
        <DialogContent title="Verify" {...props} />
      </Dialog>
      <Toaster closeButton />
    </div>
  );
}

async function open(props: DialogContentProps) {
  await render(<TestDialog {...props} />);
  await page.getByRole("button", { name: "Open" }).click();
  return page.getByRole("dialog", { name: "Verify" });
}

describe("closing", () => {
  test("a press outside or Escape closes, and the focus returns to where it was", async () => {
    const dialog = await open({ ariaCloseLabel: "Close" });
    expect(dialog.element().contains(document.activeElement)).toBe(true);
    await userEvent.keyboard("{Escape}");
    await expect.element(dialog).not.toBeInTheDocument();
    expect(document.activeElement?.textContent).toBe("Open");

    await page.getByRole("button", { name: "Open" }).click();
    // The first click has brought the focus into the window. On a fast machine the press would count as that return.
    await new Promise((resolve) => setTimeout(resolve, 200));
    await userEvent.click(document.querySelector(".DialogOverlay")!, { position: { x: 5, y: 300 } });
    await expect.element(dialog).not.toBeInTheDocument();
    expect(onOpenChange.mock.calls).toEqual([[false], [false]]);
  });

  test("a double click on the button that opens it leaves it open", async () => {
    await render(<TestDialog />);
    await page.getByRole("button", { name: "Open" }).dblClick({ delay: 50 });
    await expect.element(page.getByRole("dialog", { name: "Verify" })).toBeVisible();
    expect(onOpenChange).not.toHaveBeenCalled();
    await userEvent.keyboard("{Escape}");
  });

  test("an open select menu takes the first Escape, and choosing keeps the dialog open", async () => {
    const onChange = vi.fn();
    const options = ["Czech", "English"].map((label) => ({ value: label, label }));
    const dialog = await open({
      children: (
        <Select.Root id="language">
          <Select.Input aria-label="Language" options={options} isSearchable={false} onChange={onChange} />
        </Select.Root>
      ),
    });
    const field = page.getByRole("combobox", { name: "Language" });
    (document.querySelector(".DialogContent .__control") as HTMLElement).focus();
    await userEvent.click(document.querySelector(".DialogContent .__control")!);
    await page.getByRole("option", { name: "English" }).click();
    expect(onChange).toHaveBeenCalledWith(options[1], expect.anything());

    await userEvent.click(document.querySelector(".DialogContent .__control")!);
    await expect.element(page.getByRole("option", { name: "Czech" })).toBeVisible();
    await userEvent.keyboard("{Escape}");
    await expect.element(page.getByRole("option", { name: "Czech" })).not.toBeInTheDocument();
    await expect.element(field).toBeInTheDocument();
    expect(onOpenChange).not.toHaveBeenCalled();
    await userEvent.keyboard("{Escape}");
    await expect.element(dialog).not.toBeInTheDocument();
  });

  test("closing a toast above the dialog leaves the dialog open", async () => {
    const onPointerDownOutside = vi.fn();
    const dialog = await open({ onPointerDownOutside });
    toast.error("No connection", { duration: Number.POSITIVE_INFINITY });
    await page.getByRole("button", { name: "Close toast" }).click();
    await expect.element(page.getByText("No connection")).not.toBeInTheDocument();
    await expect.element(dialog).toBeInTheDocument();
    expect(onPointerDownOutside).toHaveBeenCalled();
    expect(onOpenChange).not.toHaveBeenCalled();
    await userEvent.keyboard("{Escape}");
  });

  test("a closing action runs its own handler as well", async () => {
    const onClick = vi.fn();
    const dialog = await open({ primaryAction: { label: "Done", isCloseAction: true, onClick } });
    await dialog.getByRole("button", { name: "Done" }).click();
    await expect.element(dialog).not.toBeInTheDocument();
    expect(onClick).toHaveBeenCalledOnce();
  });
});

describe("what the panel shows", () => {
  afterEach(() => userEvent.keyboard("{Escape}"));

  test("a footer only with a primary action, a close button only with its label", async () => {
    const dialog = await open({ secondaryAction: { label: "Cancel" }, "data-testid": "panel" });
    expect(dialog.getByRole("button").elements()).toEqual([]);
  });

  test.each<[string, ReactNode, string]>([
    ["its children", ["one", <p key="2">two</p>], "Verifyonetwo"],
    ["a body of the caller's own in their place", ["one", <DialogBody key="2">two</DialogBody>], "Verifytwo"],
    [
      "the last header image, before the title",
      [
        <p key="1">one</p>,
        <DialogHeaderImage key="2">first</DialogHeaderImage>,
        <DialogHeaderImage key="3">last</DialogHeaderImage>,
      ],
      "lastVerifyone",
    ],
  ])("%s", async (_, children, text) => {
    const dialog = await open({ children });
    expect(dialog.element().textContent).toBe(text);
  });

  test("a scrollable body is limited and can be reached with the keyboard", async () => {
    const children = <p style={{ height: 900 }}>Long</p>;
    const dialog = await open({ contentScrollable: true, contentMaxHeight: 120, children });
    const body = dialog.getByRole("region", { name: "Verify" }).element() as HTMLElement;
    expect([body.offsetHeight, body.tabIndex]).toEqual([120, 0]);
  });

  test.each([
    ["narrow", 1200, 512, "column"],
    ["default", 1200, 768, "row-reverse"],
    ["default", 400, 400, "column"],
  ] as const)(
    "a %s panel in a window %i px wide takes %i px, its actions in a %s",
    async (size, window, width, direction) => {
      await page.viewport(window, 700);
      const dialog = await open({ size, primaryAction: { label: "Done" } });
      expect((dialog.element() as HTMLElement).offsetWidth).toBe(width);
      expect(getComputedStyle(dialog.element().querySelector(".ActionFooter")!).flexDirection).toBe(direction);
    },
  );

  test("a low window leaves a few lines to the text, and every action can be reached", async () => {
    await page.viewport(400, 300);
    const dialog = await open({
      primaryAction: { label: "Done" },
      secondaryAction: { label: "Later" },
      tertiaryAction: { label: "Never" },
      children: <p style={{ height: 900 }}>Long</p>,
    });
    expect(dialog.element().querySelector<HTMLElement>(".__body")!.offsetHeight).toBe(96);
    await dialog.getByRole("button", { name: "Never" }).click();
  });
});
