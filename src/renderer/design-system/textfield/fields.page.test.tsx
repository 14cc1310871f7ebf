/*
 * Tests the text and select fields in a browser, finding elements mostly by role and accessible
 * name, so that names, descriptions and focus are checked as assistive technology meets them. The
 * text field tests share one wrapper that holds the value, while the select tests render trees of
 * their own. The closing table checks the error of a part without its root.
 */
import { type ReactNode, useState } from "react";
import { describe, expect, test, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { Caption, Select, Textfield } from "..";

/**
 * Holds the value in state, because the input only reports that it should be cleared. The root's
 * id "link" makes "link-caption" the id that the input refers to. Props are spread last, so a test
 * can turn the same field into a password field.
 */
function Link(props: React.ComponentProps<typeof Textfield.Input>) {
  const [value, setValue] = useState("https://meet.example");
  return (
    <Textfield.Root id="link">
      <Textfield.Label>Meeting link</Textfield.Label>
      <Textfield.Input
        value={value}
        onChange={(event) => setValue(event.target.value)}
        isClearable
        onClear={() => setValue("")}
        clearButtonAriaLabel="Clear"
        visibilityButtonAriaLabel="Show"
        {...props}
      />
      <Caption id="link-caption">From the invitation</Caption>
    </Textfield.Root>
  );
}

describe("a text field", () => {
  test("is named by its label, described by its caption, and can be cleared while it has a value", async () => {
    const screen = await render(<Link />);
    const input = screen.getByRole("textbox", { name: "Meeting link" });
    await expect.element(input).toHaveAccessibleDescription("From the invitation");
    // Puts the focus in the input, so that the check after clearing shows whether the press on the
    // button took it away.
    await input.click();
    await screen.getByRole("button", { name: "Clear" }).click();
    await expect.element(input).toHaveValue("");
    await expect.element(input).toHaveFocus();
    // The value is now empty, which removes the button as well.
    await expect.element(screen.getByRole("button", { name: "Clear" })).not.toBeInTheDocument();
  });

  test("shows a password only when asked to, and offers no clearing", async () => {
    const screen = await render(<Link type="password" />);
    // A password input has no textbox role, so it is found by its label.
    const input = screen.getByLabelText("Meeting link");
    await expect.element(input).toHaveAttribute("type", "password");
    // The click needs exactly one match. It would fail if a clear button were shown too, although
    // the wrapper asks for one and has a value.
    await screen.getByRole("button").click();
    await expect.element(input).toHaveAttribute("type", "text");
    await screen.getByRole("button").click();
    await expect.element(input).toHaveAttribute("type", "password");
  });
});

describe("a select field", () => {
  const options = ["Czech", "English", "Japanese"].map((label) => ({ value: label, label }));

  test("keeps the caption as its description while it is used", async () => {
    const onChange = vi.fn();
    const screen = await render(
      <Select.Root id="language">
        <Select.Input aria-label="Language" options={options} isSearchable={false} onChange={onChange} />
        <Caption id="language-caption">Of the subtitles</Caption>
      </Select.Root>,
    );
    const field = screen.getByRole("combobox", { name: "Language" });
    await expect.element(field).toHaveAccessibleDescription("Of the subtitles");
    await userEvent.tab();
    // The first arrow opens the menu on Czech, the second moves to English, and Enter picks it,
    // which is options[1].
    await userEvent.keyboard("{ArrowDown}{ArrowDown}{Enter}");
    expect(onChange).toHaveBeenCalledExactlyOnceWith(options[1], expect.anything());
    // Asked again after the choice, since the check above saw the field before it was used.
    await expect.element(field).toHaveAccessibleDescription("Of the subtitles");
  });

  test("removes one of several values without opening", async () => {
    const screen = await render(
      <Select.Root id="languages">
        <Select.Input aria-label="Languages" isMulti options={options} defaultValue={options} />
      </Select.Root>,
    );
    await screen.getByRole("button", { name: "Remove English" }).click();
    const tags = [...screen.container.querySelectorAll(".SelectTag")].map((tag) => tag.textContent);
    expect(tags).toEqual(["Czech", "Japanese"]);
    // No listbox in the document means that the press on the tag's button left the menu closed.
    expect(screen.getByRole("listbox").elements()).toEqual([]);
  });

  test("loads its first options at once", async () => {
    // Nothing is typed here, so the options can come only from a first load. The menu is held open
    // to make them visible.
    const screen = await render(
      <Select.Root>
        <Select.Input aria-label="Language" loadOptions={async () => options} menuIsOpen />
      </Select.Root>,
    );
    await expect.element(screen.getByRole("option", { name: "Japanese" })).toBeVisible();
  });
});

test.each<[string, ReactNode]>([
  ["Textfield", <Textfield.Input key="t" />],
  ["Select", <Select.Input key="s" />],
])("a part of %s outside its root names the root that is missing", async (family, part) => {
  // React logs errors thrown while rendering; the mock keeps the expected one out of the test
  // output.
  vi.spyOn(console, "error").mockImplementation(() => {});
  await expect(render(part)).rejects.toThrow(`${family} compound components must be used within ${family}.Root`);
  vi.restoreAllMocks();
});
