import { Item } from "./Item";
import { ItemGroup } from "./ItemGroup";
import { ItemWithSwitch } from "./ItemWithSwitch";
import { Panel, Section } from "./Panel";
import { Resizer } from "./Resizer";

/** A panel beside the page: its sections, their groups of rows, and the handle that changes its width. */
export const SidePanel = { Panel, Resizer, Section, ItemGroup, Item, ItemWithSwitch };
