import type { ReactNode } from "react";
import { LineIcon } from "../../design-system";

interface MeetingAppCardProps {
  selected: boolean;
  icon: ReactNode;
  title: string;
  subtitle: string;
  onClick: () => void;
}

export const MeetingAppCard = ({ selected, icon, title, subtitle, onClick }: MeetingAppCardProps) => (
  <button type="button" className="app-card" aria-pressed={selected} onClick={onClick}>
    {icon}
    <span>
      <span className="__title">{title}</span>
      <span className="__subtitle">{subtitle}</span>
    </span>
    {selected && (
      <span className="__check" aria-hidden>
        <LineIcon name="Check" size={12} strokeWidth={3} />
      </span>
    )}
  </button>
);
