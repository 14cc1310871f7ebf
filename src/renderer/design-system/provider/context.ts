import { createContext, useContext } from "react";

export interface DesignSystemValue {
  /** What stands before "#" in an icon's reference: the sprite's address, or nothing when the sprite is in the page. */
  spritePath: string;
  debug: boolean;
  ouiTheme?: string;
  setOuiTheme: (theme?: string) => void;
}

export const DesignSystemContext = createContext<DesignSystemValue>({
  spritePath: "",
  debug: false,
  setOuiTheme: () => {},
});

export const useDesignSystem = () => useContext(DesignSystemContext);
