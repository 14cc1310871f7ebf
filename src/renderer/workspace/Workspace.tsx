import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { IdleView } from "../home/IdleView";
import { useSessionStore } from "../session/activeMeeting";
import { useUiStore } from "../stores/uiStore";
import { ConnectedView } from "./ConnectedView";
import { ConnectingView } from "./ConnectingView";
import { FailedView } from "./FailedView";
import { HelpView } from "./HelpView";
import { chosenPane, type Pane } from "./pane";
import "./workspace.css";

type Layout = "full" | "top" | "center" | "idle-home";

const panes: Record<Pane, { layout: Layout; content: () => ReactNode }> = {
  settings: { layout: "top", content: () => null },
  help: { layout: "top", content: () => <HelpView /> },
  error: { layout: "center", content: () => <FailedView /> },
  connected: { layout: "full", content: () => <ConnectedView /> },
  connecting: { layout: "center", content: () => <ConnectingView /> },
  home: { layout: "idle-home", content: () => <IdleView /> },
};

/** The large pane beside the sidebar. */
export function Workspace() {
  const { t } = useTranslation();
  const ui = useUiStore();
  const session = useSessionStore((state) => state.session);
  const { layout, content } = panes[chosenPane(ui, session)];
  return (
    <main className="workspace" aria-label={t("workspace.aria")}>
      <div className="workspace-card has-shadow-s" data-layout={layout}>
        <div className="__content">{content()}</div>
      </div>
    </main>
  );
}
