import type { ReactNode } from "react";
import { expect, test } from "vitest";
import { page, userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { Badge, Button, DesignSystemProvider, Tooltip } from "..";

test.each<[string, ReactNode]>([
  ["a button", <Button key="b">Explained</Button>],
  ["a badge", <Badge key="b">Explained</Badge>],
  [
    "a disabled button in an element of its own",
    <span key="s">
      <Button isDisabled>Explained</Button>
    </span>,
  ],
])("%s shows its tooltip under the pointer", async (_, trigger) => {
  await render(
    <DesignSystemProvider>
      <Tooltip content="What it does" delay={0} maxWidth={200}>
        {trigger}
      </Tooltip>
    </DesignSystemProvider>,
  );
  await userEvent.hover(page.getByText("Explained"), { force: true });
  await expect.element(page.getByRole("tooltip")).toHaveTextContent("What it does");
  expect(getComputedStyle(document.querySelector(".Tooltip .__content")!).maxInlineSize).toBe("200px");
  await userEvent.keyboard("{Escape}");
});
