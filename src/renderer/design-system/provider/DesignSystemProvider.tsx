/// <reference path="../icon/sprite.d.ts" />
import sprite from "virtual:icon-sprite";
import { Direction, Tooltip } from "radix-ui";
import { type ReactNode, useEffect, useMemo, useState } from "react";
import { type ColorScheme, type ColorSchemeChoice, ColorSchemeProvider } from "./colorScheme";
import { DesignSystemContext } from "./context";

export interface DesignSystemProviderProps {
  children?: ReactNode;
  dir?: "ltr" | "rtl";
  /** The scheme for as long as the user has chosen none. */
  defaultColorScheme?: ColorSchemeChoice;
  /** Older name of `defaultColorScheme`. */
  defaultTheme?: ColorSchemeChoice;
  /** Whether the choice "system" follows the operating system. */
  enableSystemColorScheme?: boolean;
  /** Older name of `enableSystemColorScheme`. */
  enableSystem?: boolean;
  /** Local-storage key of the user's choice. */
  storageKey?: string;
  /** A scheme that holds on this page whatever the user chose. */
  forcedTheme?: ColorScheme;
  spritePath?: string;
  /** Puts the icon sprite into the page itself. */
  inlineSprite?: boolean;
  /** Outlines and names every component. */
  debug?: boolean;
  /** An alternative token set. */
  theme?: string;
  devtool?: ReactNode;
  /** No longer in use, like `devtoolAppName` and `devtoolSrc`. */
  showDevtool?: boolean;
  devtoolAppName?: string;
  devtoolSrc?: string;
}

/** The root of every page: writing direction, colour scheme, tokens, tooltips and icons. */
export function DesignSystemProvider(props: DesignSystemProviderProps) {
  const { inlineSprite = false, debug = false } = props;
  warnOfLegacyProps(props);

  const spritePath = inlineSprite ? "" : (props.spritePath ?? "/icons/sprite.svg");
  const [ouiTheme, setOuiTheme] = useTokenTheme(props.theme);
  useRootAttribute("data-oui-theme", ouiTheme);
  useRootAttribute("data-oui-debug", debug ? "true" : undefined);
  const value = useMemo(
    () => ({ spritePath, debug, ouiTheme, setOuiTheme }),
    [spritePath, debug, ouiTheme, setOuiTheme],
  );

  return (
    <Direction.Provider dir={props.dir ?? "ltr"}>
      <ColorSchemeProvider
        initial={props.defaultColorScheme ?? props.defaultTheme ?? "light"}
        followSystem={props.enableSystemColorScheme ?? props.enableSystem ?? false}
        storageKey={props.storageKey}
        forced={props.forcedTheme}
      >
        <Tooltip.Provider>
          <DesignSystemContext value={value}>
            {inlineSprite && <InlineSprite />}
            {props.children}
            {props.devtool}
          </DesignSystemContext>
        </Tooltip.Provider>
      </ColorSchemeProvider>
    </Direction.Provider>
  );
}

/** The token theme is the page's own, and starts over whenever the prop changes. */
function useTokenTheme(prop: string | undefined) {
  const [theme, setTheme] = useState(prop);
  const [lastProp, setLastProp] = useState(prop);
  if (prop !== lastProp) {
    setLastProp(prop);
    setTheme(prop);
  }
  return [theme, setTheme] as const;
}

function useRootAttribute(name: string, value: string | undefined) {
  useEffect(() => {
    if (!value) return;
    document.documentElement.setAttribute(name, value);
    return () => document.documentElement.removeAttribute(name);
  }, [name, value]);
}

function InlineSprite() {
  // biome-ignore lint/security/noDangerouslySetInnerHtml: the sprite is made from drawings at build time.
  return <div hidden aria-hidden dangerouslySetInnerHTML={{ __html: sprite }} />;
}

let hasWarned = false;

function warnOfLegacyProps({ showDevtool, devtoolAppName, devtoolSrc }: DesignSystemProviderProps) {
  if (hasWarned || !(showDevtool || devtoolAppName !== undefined || devtoolSrc !== undefined)) return;
  hasWarned = true;
  // biome-ignore lint/suspicious/noConsole: meant for whoever writes the page, not for its log.
  globalThis.console?.warn(
    "[@orvel/ui] showDevtool, devtoolAppName and devtoolSrc no longer mount the developer overlay and are ignored. Render the overlay as a child or pass it as `devtool`.",
  );
}
