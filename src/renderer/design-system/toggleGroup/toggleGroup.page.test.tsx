import { expect, test, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { ToggleGroup } from "..";

const options = [
  { value: "female", label: "Female" },
  { value: "male", label: "Male" },
  { value: "none", label: "None", disabled: true },
];

test("one option is always selected, and only a new choice is reported", async () => {
  const onValueChange = vi.fn();
  const screen = await render(<ToggleGroup options={options} value="male" onValueChange={onValueChange} />);
  const male = screen.getByRole("radio", { name: "Male", exact: true });
  await male.click();
  await expect.element(male).toBeChecked();
  expect(onValueChange).not.toHaveBeenCalled();

  await userEvent.keyboard("{ArrowDown}");
  await expect.element(male).toHaveFocus();
  await userEvent.keyboard("{ArrowRight}");
  await expect.element(screen.getByRole("radio", { name: "Female" })).toHaveFocus();
  await userEvent.keyboard(" ");
  expect(onValueChange).toHaveBeenCalledExactlyOnceWith("female");
});

test("without a value the first option is selected", async () => {
  const screen = await render(<ToggleGroup options={options} />);
  await expect.element(screen.getByRole("radio", { name: "Female" })).toBeChecked();
});
