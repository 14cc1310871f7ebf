import { type MouseEvent, type ReactNode, useEffect } from "react";
import {
  type ClearIndicatorProps,
  type ContainerProps,
  components,
  type DropdownIndicatorProps,
  type GroupBase,
  type InputProps,
  type LoadingIndicatorProps,
  type MultiValueProps,
  type NoticeProps,
} from "react-select";
import { LoadingIndicator } from "../button/LoadingIndicator";
import { cn } from "../classNames";
import { Icon } from "../icon/Icon";
import { Tag } from "../text/Tag";
import { captionId } from "../textfield/fieldContext";

/** The select box's own element. */
export function SelectContainer<Option, IsMulti extends boolean>(
  props: ContainerProps<Option, IsMulti, GroupBase<Option>>,
) {
  const { inputId, "data-testid": testId } = props.selectProps as typeof props.selectProps & { "data-testid"?: string };
  // The select box takes no description for its input, and writes one of its own whenever it renders.
  useEffect(() => {
    if (inputId) document.getElementById(inputId)?.setAttribute("aria-describedby", captionId(inputId)!);
  });
  const innerProps = { ...props.innerProps, "data-testid": testId };
  return <components.SelectContainer {...props} innerProps={innerProps} />;
}

interface IndicatorProps {
  innerProps: React.HTMLAttributes<HTMLDivElement>;
  className: string;
  children: ReactNode;
}

/** Keeps the select box's own handlers on an indicator. */
export function SelectIndicator({ innerProps, className, children }: IndicatorProps) {
  return (
    <div {...innerProps} className={cn("SelectIndicator", className)}>
      {children}
    </div>
  );
}

export function SelectDropdownIndicator<Option, IsMulti extends boolean>(
  props: DropdownIndicatorProps<Option, IsMulti>,
) {
  return (
    <SelectIndicator innerProps={props.innerProps} className="with-dropdown">
      <Icon name="ChevronDown" size="tiny" />
    </SelectIndicator>
  );
}

export function SelectClearIndicator<Option, IsMulti extends boolean>(props: ClearIndicatorProps<Option, IsMulti>) {
  return (
    <SelectIndicator innerProps={props.innerProps} className="with-clear">
      <Icon name="XCircle" size="tiny" />
    </SelectIndicator>
  );
}

/** One value of a select box that takes several. */
export function SelectTag<Option, IsMulti extends boolean>(props: MultiValueProps<Option, IsMulti>) {
  const label = props.selectProps.getOptionLabel(props.data);
  // The select box opens on a press anywhere in it that nobody has claimed.
  const claimRemoval = (event: MouseEvent<HTMLDivElement>) => {
    if (event.target instanceof Element && event.target.closest("button")) event.preventDefault();
  };
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: only keeps a press on the tag's own button from the select box.
    <div className="SelectTag" onMouseDown={claimRemoval}>
      <Tag removeAriaLabel={`Remove ${label}`} onRemove={() => props.removeProps.onClick?.(undefined as never)}>
        {label}
      </Tag>
    </div>
  );
}

export function SelectLoadingIndicator<Option, IsMulti extends boolean>(props: LoadingIndicatorProps<Option, IsMulti>) {
  return (
    <SelectIndicator innerProps={props.innerProps} className="with-loading">
      <LoadingIndicator size="tiny" />
    </SelectIndicator>
  );
}

export function SelectLoadingMessage<Option, IsMulti extends boolean>(props: NoticeProps<Option, IsMulti>) {
  return (
    <div {...props.innerProps} className="__loading-message">
      <LoadingIndicator />
    </div>
  );
}

export function SelectSearchInput<Option, IsMulti extends boolean>(props: InputProps<Option, IsMulti>) {
  return <components.Input {...props} className="__search" />;
}
