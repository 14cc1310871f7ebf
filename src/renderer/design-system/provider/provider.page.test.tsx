/*
 * Checks the provider against a real page: the computed values of style tokens, the choice and
 * storage of the colour scheme, and the attributes, icon references and warnings the provider
 * produces. Tests share one root element and one local storage, which are reset before each of
 * them. Results are read from the page or from hooks rendered inside the provider, and polled
 * where a state change must first reach the page.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { render, renderHook } from "vitest-browser-react";
import { DesignSystemProvider, type DesignSystemProviderProps, Icon, useDesignSystem, useTheme } from "..";

const root = document.documentElement;

// The scheme is a class on the root and a stored entry, so either could otherwise leak into the
// next test.
beforeEach(() => {
  root.className = "";
  localStorage.clear();
});

/** The computed value that a token has on an element. */
function token(name: string, element: Element = root): string {
  // Reading the custom property directly could give an unresolved expression, so the token is
  // applied to real properties of a temporary element and the browser computes the result there.
  const probe = document.createElement("i");
  probe.style.color = `var(--oui-${name})`;
  probe.style.marginLeft = `var(--oui-${name})`;
  element.append(probe);
  const { color, marginLeft } = getComputedStyle(probe);
  probe.remove();
  // The variable is set on both properties but is valid for only one of them, so the name decides
  // which result counts.
  return name.startsWith("color") ? color : marginLeft;
}

describe("tokens", () => {
  test.each([
    ["color-background-app", "rgb(255, 255, 255)", "rgb(25, 25, 25)"],
    ["color-text-muted", "rgb(111, 111, 111)", "rgb(171, 171, 171)"],
    ["color-background-action-primary", "rgb(0, 112, 201)", "rgb(0, 112, 201)"],
    ["color-text-action-disabled", "rgba(0, 0, 0, 0.25)", "rgba(255, 255, 255, 0.25)"],
    ["color-text-warning-muted", "rgb(130, 110, 0)", "rgb(201, 168, 0)"],
  ])("%s has a light and a dark value, settled where it is used", (name, light, dark) => {
    // Light root and dark island exist at the same time. A token resolved once at the root would
    // give the island the light value, and the second half of the comparison would fail.
    root.className = "light";
    const island = document.createElement("div");
    island.className = "dark";
    document.body.append(island);
    expect([token(name, document.body), token(name, island)]).toEqual([light, dark]);
    island.remove();
  });

  test("a theme that changes a named spacing changes its pixel name too", async () => {
    expect([token("spacing-20"), token("spacing-negative-20"), token("border-radius-16")]).toEqual([
      "20px",
      "-20px",
      "12px",
    ]);
    await render(<DesignSystemProvider theme="rebranding" />);
    // The theme moves the spacing from 20px to 24px and the radius from 12px to 16px, while the
    // token names keep their old numbers. The name is therefore no guide to the value under
    // another theme.
    expect([token("spacing-20"), token("border-radius-16")]).toEqual(["24px", "16px"]);
  });

  test("controls on a raised panel take the raised hover colour", () => {
    document.body.innerHTML = '<div class="dark has-shadow-m"></div>';
    const panel = document.body.firstElementChild!;
    const hover = (name: string) => getComputedStyle(panel).getPropertyValue(`--oui-${name}`);
    expect(hover("control-hover")).toBe(hover("color-background-action-basic-raised-hover"));
  });
});

describe("colour scheme", () => {
  // `storageKey` stands before the spread, so a row's props could override it.
  const show = (props: DesignSystemProviderProps) =>
    renderHook(useTheme, {
      wrapper: ({ children }) => (
        <DesignSystemProvider storageKey="scheme" {...props}>
          {children}
        </DesignSystemProvider>
      ),
    });

  // Columns are the test name, the stored entry, the props, the expected choice and the expected
  // scheme on the page.
  test.each<[string, string | null, DesignSystemProviderProps, string, string]>([
    ["starts light", null, {}, "light", "light"],
    ["prefers the newer name", null, { defaultColorScheme: "dark", defaultTheme: "light" }, "dark", "dark"],
    ["keeps a stored choice", "dark", { defaultTheme: "light" }, "dark", "dark"],
    ["ignores an unknown one", "sepia", { defaultTheme: "dark" }, "dark", "dark"],
    ["lets a forced scheme win", "light", { forcedTheme: "dark" }, "light", "dark"],
    [
      "does not follow the system when told so",
      null,
      { defaultTheme: "system", enableSystemColorScheme: false, enableSystem: true },
      "system",
      "light",
    ],
  ])("%s", async (_, stored, props, choice, resolved) => {
    // Must precede rendering, because the provider reads the stored choice when its state is first
    // created.
    if (stored) localStorage.setItem("scheme", stored);
    const { result } = await show(props);
    expect([result.current.theme, result.current.resolvedTheme, root.className]).toEqual([choice, resolved, resolved]);
  });

  test("a new choice is applied at once, kept, and taken over by the application's other windows", async () => {
    const { result } = await show({ defaultTheme: "light" });
    result.current.setTheme("dark");
    await expect.poll(() => root.className).toBe("dark");
    expect(localStorage.getItem("scheme")).toBe("dark");

    // Browsers do not send the storage event to the window that made the change, so the other
    // window is imitated by hand. The entry has to be written before the event goes out, since the
    // listener reads storage and not the event.
    localStorage.setItem("scheme", "light");
    window.dispatchEvent(new StorageEvent("storage", { key: "scheme" }));
    await expect.poll(() => root.className).toBe("light");
  });
});

describe("provider", () => {
  afterEach(() => vi.restoreAllMocks());

  test("the token theme follows the prop, and the page until then", async () => {
    // The wrapper reads this variable on each render, so assigning it and rerendering acts as a
    // prop change.
    let theme: string | undefined = "debug";
    const { result, rerender, unmount } = await renderHook(useDesignSystem, {
      wrapper: ({ children }) => (
        <DesignSystemProvider theme={theme} debug>
          {children}
        </DesignSystemProvider>
      ),
    });
    expect([root.dataset.ouiTheme, root.dataset.ouiDebug]).toEqual(["debug", "true"]);
    result.current.setOuiTheme("helix");
    await expect.poll(() => root.dataset.ouiTheme).toBe("helix");
    theme = undefined;
    // The prop goes from "debug" to undefined, which discards the "helix" set through the context
    // and takes the attribute off the root.
    await rerender();
    expect(root.dataset.ouiTheme).toBeUndefined();
    await unmount();
    expect(root.dataset.ouiDebug).toBeUndefined();
  });

  // The first row shows that an inline sprite wins over a given path: the part before "#" is then
  // empty.
  test.each([
    [{ inlineSprite: true, spritePath: "/elsewhere.svg" }, "#XMark"],
    [{ spritePath: "/elsewhere.svg" }, "/elsewhere.svg#XMark"],
    [{}, "/icons/sprite.svg#XMark"],
  ])("icons refer to the sprite of %j", async (props, reference) => {
    const { container } = await render(
      <DesignSystemProvider {...props}>
        <Icon name="XMark" />
      </DesignSystemProvider>,
    );
    expect(container.querySelector(".Icon use")?.getAttribute("href")).toBe(reference);
  });

  // The order of the renders matters, because the flag that silences repeats belongs to the module
  // and is not reset between tests. `showDevtool={false}` must not use it up, the empty
  // `devtoolAppName` still counts as given and warns, and the last render finds the flag set.
  test("props that lost their effect are warned of once", async () => {
    const warn = vi.spyOn(console, "warn").mockImplementation(() => {});
    await render(<DesignSystemProvider showDevtool={false} />);
    expect(warn).not.toHaveBeenCalled();
    await render(<DesignSystemProvider devtoolAppName="" />);
    await render(<DesignSystemProvider showDevtool />);
    expect(warn).toHaveBeenCalledExactlyOnceWith(expect.stringMatching(/^\[@orvel\/ui\] /));
  });
});
