import { Tabs as Primitive } from "radix-ui";
import type { ComponentPropsWithRef } from "react";

function TabsRoot(props: ComponentPropsWithRef<typeof Primitive.Root>) {
  return <Primitive.Root {...props} data-oui-component="Tabs" className="Tabs" />;
}

function TabsList(props: ComponentPropsWithRef<typeof Primitive.List>) {
  return <Primitive.List {...props} className="__list" />;
}

function TabsTrigger(props: ComponentPropsWithRef<typeof Primitive.Trigger>) {
  return <Primitive.Trigger {...props} className="__trigger" />;
}

function TabsContent(props: ComponentPropsWithRef<typeof Primitive.Content>) {
  return <Primitive.Content {...props} className="__content" />;
}

/** A row of tabs: `Root` with the tab it starts on, `List` with one `Trigger` for each, and their `Content`. */
export const Tabs = { Root: TabsRoot, List: TabsList, Trigger: TabsTrigger, Content: TabsContent };
