/*
 * Shows the settings as tabs under a common heading. One object maps each tab's name to its
 * content, and both the tab list and the panels are built from it, so they can't drift apart. The
 * reset dialog is held here, beside the panels, and the advanced tab merely asks for it to open.
 */
import { type ReactNode, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { Tabs, Text } from "../design-system";
import { desktop } from "../desktop";
import { AdvancedTab } from "./advanced/AdvancedTab";
import { ResetDialog } from "./advanced/ResetDialog";
import { GeneralTab } from "./general/GeneralTab";
import { PermissionsSettings } from "./PermissionsSettings";
import "./settings.css";

export function SettingsView() {
  const { t } = useTranslation();
  const [resetConfirmOpen, setResetConfirmOpen] = useState(false);
  const root = useRef<HTMLDivElement>(null);
  // The order of the keys is the order of the tabs. Off macOS the spread adds nothing, so the
  // permissions tab has neither trigger nor panel.
  const tabs = {
    general: <GeneralTab />,
    ...(desktop()?.platform === "darwin" && { permissions: <PermissionsSettings /> }),
    advanced: <AdvancedTab onReset={() => setResetConfirmOpen(true)} />,
  };
  return (
    // The next tab begins at its top, however far this one was scrolled.
    <Tabs.Root ref={root} defaultValue="general" onValueChange={() => root.current?.scrollIntoView()}>
      <div className="settings-head">
        <Text as="h1" variant="heading-2">
          {t("settings.title")}
        </Text>
        <Text color="muted">{t("settings.subtitle")}</Text>
        <TabList names={Object.keys(tabs) as (keyof typeof tabs)[]} />
      </div>
      {Object.entries<ReactNode>(tabs).map(([name, content]) => (
        <Tabs.Content key={name} value={name}>
          <div className="flex flex-col gap-6 pt-6">{content}</div>
        </Tabs.Content>
      ))}
      <ResetDialog open={resetConfirmOpen} onClose={() => setResetConfirmOpen(false)} />
    </Tabs.Root>
  );
}

/**
 * The names double as translation keys, so a new tab needs its name in this union and a text under
 * settings.tabs.
 */
function TabList({ names }: { names: ("general" | "permissions" | "advanced")[] }) {
  const { t } = useTranslation();
  return (
    <Tabs.List>
      {names.map((name) => (
        <Tabs.Trigger key={name} value={name}>
          {t(`settings.tabs.${name}`)}
        </Tabs.Trigger>
      ))}
    </Tabs.List>
  );
}
