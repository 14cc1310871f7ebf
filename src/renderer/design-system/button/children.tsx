import { Children, isValidElement, type ReactElement, type ReactNode } from "react";

/** A plain function component whose display name contains one of the names. Forwarding components never count. */
function isElementOfName(element: ReactElement, names: string[]): boolean {
  const { type } = element;
  if (typeof type !== "function") return false;
  const displayName = (type as { displayName?: string }).displayName ?? "";
  return names.some((name) => displayName.includes(name));
}

/** Whether an element is a design-system icon, or wraps nothing but one. */
export function containsOnlyIcon(element: ReactNode): boolean {
  if (!isValidElement<{ children?: ReactNode }>(element)) return false;
  if (isElementOfName(element, ["Small", "Medium", "Icon"])) return true;
  const children = Children.toArray(element.props.children);
  return children.length === 1 && containsOnlyIcon(children[0]);
}

export function isOnlyIcon(children: ReactNode): boolean {
  const shown = Children.toArray(children).filter((child) => child !== "" && child !== 0);
  return shown.length === 1 && containsOnlyIcon(shown[0]);
}

/** Lets text children end in an ellipsis. */
export function addTruncationWrapper(children: ReactNode): ReactNode {
  return Children.map(children, (child) =>
    typeof child === "string" || typeof child === "number" ? (
      <span className="is-truncated oui-truncate">{child}</span>
    ) : (
      child
    ),
  );
}
