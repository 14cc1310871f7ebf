import { type KeyboardEvent, useState } from "react";
import { Icon } from "../../design-system";

interface MoreNamesProps {
  names: string[];
  /** How many of them the row doesn't show. */
  hidden: number;
  /** What a press on the row does; absent while it can't be pressed. */
  onClick?: () => void;
}

/**
 * The count behind a row's names. All of them show over the row while the pointer or the focus is here. A button of its own
 * can't stand in the row, which is one already: it lies over it.
 */
export function MoreNames({ names, hidden, onClick }: MoreNamesProps) {
  const [isOpen, setOpen] = useState(false);
  const open = () => setOpen(true);
  const close = () => setOpen(false);
  const closeOnEscape = ({ key }: KeyboardEvent) => {
    if (key === "Escape") close();
  };
  return (
    <span className="__more" onPointerEnter={open} onPointerLeave={close}>
      <button
        type="button"
        aria-description={names.join(", ")}
        onFocus={open}
        onBlur={close}
        onKeyDown={closeOnEscape}
        onClick={onClick}
      >
        +{hidden}
      </button>
      {isOpen && (
        // Above everything, since the panel clips what reaches over its edge. The button tells the names to a screen reader.
        <div
          popover="manual"
          aria-hidden
          ref={(list) => list?.showPopover()}
          className="__all has-shadow-m"
          onClick={onClick}
        >
          {names.map((name, index) => (
            <span key={name} dir="auto">
              {name}
              {index === 0 && onClick && <Icon name="ArrowEnd" size="tiny" />}
            </span>
          ))}
        </div>
      )}
    </span>
  );
}
