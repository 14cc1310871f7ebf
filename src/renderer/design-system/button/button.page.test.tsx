import type { ReactNode } from "react";
import { expect, test, vi } from "vitest";
import { render } from "vitest-browser-react";
import { Button, Icon } from "..";

test.each<[string, ReactNode, boolean]>([
  ["one icon", <Icon key="i" name="XMark" />, true],
  ["an icon among nothing", [false, null, "", <Icon key="i" name="XMark" />], true],
  [
    "a wrapped icon",
    <span key="s">
      <Icon name="XMark" />
    </span>,
    true,
  ],
  ["an icon and a label", [<Icon key="i" name="XMark" />, "Close"], false],
  ["a label", "Close", false],
  ["a drawing that is no icon of the design system", <svg key="s" aria-hidden />, false],
])("%s makes an icon-only button or not", async (_, children, isIconOnly) => {
  const { container } = await render(<Button>{children}</Button>);
  expect(container.querySelector("button")!.classList.contains("is-icon-only")).toBe(isIconOnly);
});

test.each(["disabled", "isDisabled", "isLoading"])("%s keeps a button and a link from being pressed", async (flag) => {
  const onClick = vi.fn();
  const { container } = await render(
    <>
      <Button {...{ [flag]: true }} onClick={onClick}>
        Sign in
      </Button>
      <Button as="a" href="#away" {...{ [flag]: true }} onClick={onClick}>
        Sign in
      </Button>
    </>,
  );
  expect(container.querySelector("button")!.disabled).toBe(true);
  for (const element of container.querySelectorAll<HTMLElement>(".Button")) element.click();
  expect(onClick).not.toHaveBeenCalled();
  expect(location.hash).toBe("");
});

test("only a button of the type submit submits its form", async () => {
  const onSubmit = vi.fn((event: React.FormEvent) => event.preventDefault());
  const screen = await render(
    <form onSubmit={onSubmit}>
      <Button>Look up</Button>
      <Button type="submit">Join</Button>
    </form>,
  );
  await screen.getByText("Look up").click();
  expect(onSubmit).not.toHaveBeenCalled();
  await screen.getByText("Join").click();
  expect(onSubmit).toHaveBeenCalledOnce();
});

test("a truncated button fits its place and ends in an ellipsis", async () => {
  const { container } = await render(
    <div style={{ display: "flex", width: 120 }}>
      <Button isTruncated>A label that is far too long for its place</Button>
    </div>,
  );
  const label = container.querySelector(".oui-truncate")!;
  expect(container.querySelector("button")!.offsetWidth).toBe(120);
  expect(label.scrollWidth).toBeGreaterThan(label.clientWidth);
});
