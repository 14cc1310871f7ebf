/*
 * Decides whether the page is light or dark and publishes that through context. The user's choice
 * comes from local storage, or from `initial` when nothing valid is stored. It is then combined
 * with the system preference and a forced scheme into `resolvedTheme`, which becomes a class on
 * the root element. `setTheme` updates both state and storage, and a storage event brings in a
 * choice made in another window.
 */
import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useLayoutEffect,
  useMemo,
  useState,
  useSyncExternalStore,
} from "react";

export type ColorScheme = "light" | "dark";
export type ColorSchemeChoice = ColorScheme | "system";

export interface ColorSchemeValue {
  /** The user's choice. */
  theme: ColorSchemeChoice;
  /** Applies a choice at once and keeps it across runs. */
  setTheme: (choice: ColorSchemeChoice) => void;
  /** What the page shows. */
  resolvedTheme?: ColorScheme;
}

/**
 * Without a provider, consumers read "system", no resolved scheme, and a setter that does nothing.
 */
const ColorSchemeContext = createContext<ColorSchemeValue>({ theme: "system", setTheme: () => {} });

export const useTheme = () => useContext(ColorSchemeContext);

interface ColorSchemeProviderProps {
  initial: ColorSchemeChoice;
  followSystem: boolean;
  storageKey?: string;
  forced?: ColorScheme;
  children: ReactNode;
}

export function ColorSchemeProvider(props: ColorSchemeProviderProps) {
  const { initial, followSystem, storageKey = "theme", forced, children } = props;
  const [theme, choose] = useState(() => storedChoice(storageKey) ?? initial);
  const systemIsDark = useSyncExternalStore(onSystemChange, () => darkPreference.matches);

  const system = followSystem && systemIsDark ? "dark" : "light";
  // A forced scheme changes what is shown but not the choice: stored "light" with forced "dark"
  // gives `theme` "light" and `resolvedTheme` "dark".
  const resolvedTheme = forced ?? (theme === "system" ? system : theme);

  // A layout effect runs before the browser paints, so a change does not flash the previous
  // scheme.
  useLayoutEffect(() => {
    document.documentElement.classList.remove("light", "dark");
    document.documentElement.classList.add(resolvedTheme);
  }, [resolvedTheme]);

  // Windows of the application share the stored choice: one follows when the user changes it in another.
  useEffect(() => {
    const onStorage = (event: StorageEvent) => {
      // Reads storage again instead of using the event's value, so a removed or unknown entry
      // falls back to `initial`.
      if (event.key === storageKey) choose(storedChoice(storageKey) ?? initial);
    };
    window.addEventListener("storage", onStorage);
    return () => window.removeEventListener("storage", onStorage);
  }, [storageKey, initial]);

  const setTheme = useCallback(
    (choice: ColorSchemeChoice) => {
      // State comes first, so the choice takes effect even if the write throws.
      choose(choice);
      try {
        localStorage.setItem(storageKey, choice);
      } catch {
        // Without storage the choice holds for this run.
      }
    },
    [storageKey],
  );

  const value = useMemo(() => ({ theme, setTheme, resolvedTheme }), [theme, setTheme, resolvedTheme]);
  return <ColorSchemeContext value={value}>{children}</ColorSchemeContext>;
}

const darkPreference = window.matchMedia("(prefers-color-scheme: dark)");

function onSystemChange(notify: () => void): () => void {
  darkPreference.addEventListener("change", notify);
  return () => darkPreference.removeEventListener("change", notify);
}

function storedChoice(storageKey: string): ColorSchemeChoice | undefined {
  try {
    const stored = localStorage.getItem(storageKey);
    // Storage can hold any string; only the three known choices get through, and anything else
    // counts as no choice.
    return stored === "light" || stored === "dark" || stored === "system" ? stored : undefined;
  } catch {
    return undefined;
  }
}
