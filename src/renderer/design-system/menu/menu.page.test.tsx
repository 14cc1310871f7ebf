/*
 * Exercises the dropdown menu in a real browser: which items react, where focus goes, and where
 * the panel is placed. Each test renders its own menu and drives it by pointer or keyboard. It
 * then reads the outcome from ARIA roles and attributes, the focused element or the panel's
 * rectangle. Opening, closing and focus moves settle asynchronously, so those steps wait through
 * `expect.element`, while plain `expect` reads what has already settled.
 */
import { expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import {
  DesignSystemProvider,
  Dialog,
  DialogContent,
  DropdownMenu,
  DropdownMenuCheckboxItem,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuRadioGroup,
  DropdownMenuRadioItem,
  DropdownMenuTrigger,
} from "..";

test("read-only items can be read but not chosen, with the pointer or the keyboard", async () => {
  const chosen = vi.fn();
  await render(
    <DropdownMenu>
      <DropdownMenuTrigger>Formality</DropdownMenuTrigger>
      <DropdownMenuContent>
        <DropdownMenuItem title="Reset" readOnly description="Only the host may" onSelect={chosen} />
        <DropdownMenuCheckboxItem title="Polite" readOnly onCheckedChange={chosen} />
        <DropdownMenuRadioGroup value="formal" onValueChange={chosen}>
          <DropdownMenuRadioItem value="informal" title="Informal" readOnly />
        </DropdownMenuRadioGroup>
        <DropdownMenuItem title="Help" onSelect={() => chosen("help")} />
      </DropdownMenuContent>
    </DropdownMenu>,
  );
  await page.getByRole("button", { name: "Formality" }).click();
  const reset = page.getByRole("menuitem", { name: "Reset", exact: true });
  await expect.element(reset).toHaveAccessibleDescription("Only the host may");
  // Matches Reset, Polite and Informal but not Help. Checking the count first matters because the
  // loop below would pass without testing anything if the list were empty.
  const readOnlyItems = document.querySelectorAll<HTMLElement>('[aria-disabled="true"]');
  expect(readOnlyItems.length).toBe(3);
  for (const item of readOnlyItems) {
    // `force` skips the wait for an enabled element, which `aria-disabled` would otherwise hold
    // up.
    await userEvent.click(item, { force: true });
    // The key press goes to whatever has the focus, so each item is focused explicitly before
    // Enter.
    item.focus();
    await userEvent.keyboard("{Enter}");
  }
  expect(chosen).not.toHaveBeenCalled();

  // Help can be reached without reopening the menu, so the attempts on the read-only items have
  // not closed it either.
  await page.getByRole("menuitem", { name: "Help" }).click();
  // Help shares the mock with the read-only items, so "exactly once" also rules out a late call
  // from one of them.
  expect(chosen).toHaveBeenCalledExactlyOnceWith("help");
  await expect.element(page.getByRole("menu")).not.toBeInTheDocument();
});

test("what is chosen has the focus, with a ring only in a menu that the keyboard has opened", async () => {
  await render(
    <>
      <input />
      <DropdownMenu>
        <DropdownMenuTrigger>Formality</DropdownMenuTrigger>
        <DropdownMenuContent>
          <DropdownMenuRadioGroup value="informal">
            <DropdownMenuRadioItem value="formal" title="Formal" />
            <DropdownMenuRadioItem value="informal" title="Informal" />
          </DropdownMenuRadioGroup>
        </DropdownMenuContent>
      </DropdownMenu>
    </>,
  );
  const chosen = page.getByRole("menuitemradio", { name: "Informal" });
  await page.getByRole("textbox").fill("typed");
  // A real key press makes the keyboard the latest input before the trigger is clicked. The check
  // for no ring below therefore shows that opening by pointer counts, even straight after typing.
  await userEvent.keyboard("!");
  const trigger = page.getByRole("button", { name: "Formality" });
  await trigger.click();
  await expect.element(chosen).toHaveFocus();
  expect(chosen.element().matches(":focus-visible")).toBe(false);
  await userEvent.keyboard("{Escape}");
  // Enter reopens the menu only if the trigger has the focus again, so wait for that before
  // pressing it.
  await expect.element(trigger).toHaveFocus();
  await userEvent.keyboard("{Enter}");
  await expect.element(chosen).toHaveFocus();
  expect(chosen.element().matches(":focus-visible")).toBe(true);
  await userEvent.keyboard("{Escape}");
});

test.each(["ltr", "rtl"] as const)("a menu on the inline start side opens there in %s", async (dir) => {
  await render(
    <DesignSystemProvider dir={dir}>
      <div style={{ width: 100, margin: "100px auto" }}>
        <DropdownMenu defaultOpen>
          <DropdownMenuTrigger>Open</DropdownMenuTrigger>
          <DropdownMenuContent side="inline-start">
            <DropdownMenuItem title="One" />
          </DropdownMenuContent>
        </DropdownMenu>
      </div>
    </DesignSystemProvider>,
  );
  const menu = page.getByRole("menu");
  // The 100px wide box is centred, which leaves room on both sides, so the menu has no need to
  // flip to the opposite one. `data-side` then shows the plain translation of `inline-start`: left
  // in ltr, right in rtl.
  await expect.element(menu).toHaveAttribute("data-side", dir === "ltr" ? "left" : "right");
});

// The string yields 52 items, 26 lower-case and 26 upper-case letters, enough to make the list
// taller than the panel may grow.
test("a long menu stays in the window and scrolls, and one opened in a dialog lies above it", async () => {
  await render(
    <Dialog open>
      <DialogContent title="Language">
        <DropdownMenu>
          <DropdownMenuTrigger>Choose</DropdownMenuTrigger>
          <DropdownMenuContent>
            {"abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ".split("").map((name) => (
              <DropdownMenuItem key={name} title={`Language ${name}`} />
            ))}
          </DropdownMenuContent>
        </DropdownMenu>
      </DialogContent>
    </Dialog>,
  );
  await page.getByRole("button", { name: "Choose" }).click();
  const menu = page.getByRole("menu").element();
  const { top, bottom, left } = menu.getBoundingClientRect();
  expect(top).toBeGreaterThanOrEqual(0);
  expect(bottom).toBeLessThanOrEqual(window.innerHeight);
  expect(menu.scrollHeight).toBeGreaterThan(menu.clientHeight);
  // Hit testing returns the topmost element at a point 20px inside the menu's corner. If the
  // dialog lay above, it would return an element outside the menu.
  expect(menu.contains(document.elementFromPoint(left + 20, top + 20))).toBe(true);
  await userEvent.keyboard("{Escape}{Escape}");
});
