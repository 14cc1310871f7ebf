/*
 * Checks that closing a popover returns the focus to the button that opened it, even though that
 * button is not a trigger known to the popover.
 */
import { useState } from "react";
import { expect, test } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { Button, DesignSystemProvider, Popover, PopoverAnchor, PopoverContent } from "..";

/**
 * Opens through plain state rather than a popover trigger, so the focus can return only through
 * what `PopoverContent` remembers on opening.
 */
function Panel() {
  const [isOpen, setOpen] = useState(false);
  return (
    <Popover open={isOpen} onOpenChange={setOpen}>
      <PopoverAnchor>
        <span>Anchor</span>
      </PopoverAnchor>
      <Button onClick={() => setOpen(true)}>Open</Button>
      <PopoverContent title="Panel" primaryAction={{ label: "Done" }} />
    </Popover>
  );
}

test("a closed panel gives back the focus", async () => {
  const screen = await render(
    <DesignSystemProvider inlineSprite>
      <Panel />
    </DesignSystemProvider>,
  );
  const open = screen.getByRole("button", { name: "Open" });
  await open.click();
  // Wait until the focus has moved into the panel; otherwise the last check could pass with the
  // focus never having left the button.
  await expect.element(screen.getByRole("button", { name: "Done" })).toHaveFocus();
  await userEvent.keyboard("{Escape}");
  await expect.element(open).toHaveFocus();
});
