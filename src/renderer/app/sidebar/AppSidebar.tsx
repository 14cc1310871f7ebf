import { useTranslation } from "react-i18next";
import { Button, Divider, Icon, LineIcon, Tooltip } from "../../design-system";
import OrvelLogoWordmark from "../../pictures/wordmark.svg";
import { setSidebarCollapsed, setView, useUiStore } from "../../stores/uiStore";
import { HomeNavIcon } from "./HomeNavIcon";
import { NavItem } from "./NavItem";
import "./sidebar.css";

export function AppSidebar() {
  const { t } = useTranslation();
  const view = useUiStore((state) => state.view);
  const collapsed = useUiStore((state) => state.sidebarCollapsed);
  const toggleLabel = t(collapsed ? "sidebar.expand" : "sidebar.collapse");
  return (
    <aside className="app-sidebar" aria-label={t("sidebar.navAria")} data-collapsed={collapsed}>
      <div className="sidebar-drag-strip" />
      <img className="sidebar-wordmark" src={OrvelLogoWordmark} alt={t("sidebar.logoAlt")} draggable={false} />
      <nav className="sidebar-nav">
        <NavItem
          active={view === "home"}
          collapsed={collapsed}
          icon={<HomeNavIcon />}
          label={t("sidebar.home")}
          onClick={() => setView("home")}
        />
        <div className="__secondary">
          <NavItem
            active={view === "settings"}
            collapsed={collapsed}
            icon={<LineIcon name="Settings" size={18} />}
            label={t("sidebar.settings")}
            onClick={() => setView("settings")}
          />
          <NavItem
            active={view === "help"}
            collapsed={collapsed}
            icon={<LineIcon name="QuestionMarkCircle" size={18} />}
            label={t("sidebar.help")}
            onClick={() => setView("help")}
          />
        </div>
      </nav>
      <div className="sidebar-foot">
        <Divider noMargin />
        <Tooltip content={toggleLabel} side="right">
          <Button variant="ghost" size="small" aria-label={toggleLabel} onClick={() => setSidebarCollapsed(!collapsed)}>
            <Icon name={collapsed ? "PanelStartOpen" : "PanelStartClose"} />
          </Button>
        </Tooltip>
      </div>
    </aside>
  );
}
