import { ThemedImage } from "../pictures/ThemedImage";
import dark from "./icon/dark.svg";
import light from "./icon/light.svg";

export const DiduvAppIcon = () => (
  <span className="block size-24 shrink-0">
    <ThemedImage light={light} dark={dark} alt="" />
  </span>
);
