import type { ReactNode } from "react";
import { Tooltip } from "../../design-system";

interface NavItemProps {
  active: boolean;
  collapsed: boolean;
  icon: ReactNode;
  label: string;
  onClick: () => void;
}

export function NavItem({ active, collapsed, icon, label, onClick }: NavItemProps) {
  return (
    <Tooltip content={label} side="right">
      <button type="button" className="nav-item" aria-current={active ? "page" : undefined} onClick={onClick}>
        <span className="__icon">{icon}</span>
        {/* It keeps its place while it is faded out, so that the row doesn't jump. */}
        <span className="__label oui-truncate" data-hidden={collapsed}>
          {label}
        </span>
      </button>
    </Tooltip>
  );
}
