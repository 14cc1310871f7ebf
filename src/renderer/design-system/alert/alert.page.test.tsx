import { expect, test, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { Alert } from "..";

test("Escape closes an alert, with or without a close button, unless the key has been used", async () => {
  const close = vi.fn();
  const screen = await render(<Alert message="Offline" closeAction={{ onClick: close }} />);
  expect(screen.container.querySelector("button")).toBeNull();
  await userEvent.keyboard("{Escape}");
  expect(close).toHaveBeenCalledTimes(1);

  const use = (event: KeyboardEvent) => event.preventDefault();
  document.addEventListener("keydown", use, { capture: true, once: true });
  await userEvent.keyboard("{Escape}");
  expect(close).toHaveBeenCalledTimes(1);

  await screen.unmount();
  await userEvent.keyboard("{Escape}");
  expect(close).toHaveBeenCalledTimes(1);
});

test("errors interrupt, everything else waits its turn; actions may bring their own look", async () => {
  const screen = await render(
    <>
      <Alert type="error" message="Failed" primaryAction={{ label: "Retry", variant: "primary" }} />
      <Alert type="warning" message="Careful" closeAction={{ "aria-label": "Close", variant: "danger" }} />
    </>,
  );
  expect(screen.getByRole("alert").element().textContent).toBe("FailedRetry");
  expect(screen.getByRole("status").element().textContent).toBe("Careful");
  expect(screen.getByRole("button", { name: "Retry" }).element().className).toContain("as-primary as-small");
  expect(screen.getByRole("button", { name: "Close" }).element().className).toContain("as-ghost as-small");
});
