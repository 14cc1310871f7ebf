import { Fragment, type ReactNode, useState } from "react";
import {
  Alert,
  Avatar,
  Badge,
  Button,
  Caption,
  Checkbox,
  Dialog,
  DialogContent,
  type DialogContentProps,
  Divider,
  DropdownMenu,
  DropdownMenuCheckboxItem,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuItemGroup,
  DropdownMenuLabel,
  DropdownMenuRadioGroup,
  DropdownMenuRadioItem,
  DropdownMenuSeparator,
  DropdownMenuTrigger,
  Icon,
  type IconName,
  LoadingIndicator,
  Popover,
  PopoverAnchor,
  PopoverContent,
  Select,
  SidePanel,
  Spacer,
  Switch,
  Tabs,
  Tag,
  Text,
  Textfield,
  Toaster,
  ToggleGroup,
  Tooltip,
  toast,
  Waveform,
} from "../../src/renderer/design-system";
import { artwork } from "../../src/renderer/design-system/icon/artwork";
import "./gallery.css";

/** Every component in every look, for the eye and for the accessibility check. */
export function Gallery() {
  return (
    <main>
      <Buttons />
      <Texts />
      <Badges />
      <Alerts />
      <Controls />
      <Fields />
      <Menus />
      <Dialogs />
      <Panels />
      <Icons />
    </main>
  );
}

function Family({ title, children }: { title: string; children: ReactNode }) {
  return (
    <section aria-label={title}>
      <h2 className="as-heading-4">{title}</h2>
      {children}
    </section>
  );
}

const Row = ({ children }: { children: ReactNode }) => <div className="row">{children}</div>;

function Buttons() {
  const variants = ["basic", "primary", "ghost", "danger", "link"] as const;
  return (
    <Family title="Buttons">
      {(["medium", "small"] as const).map((size) =>
        [{}, { isActive: true }, { isDisabled: true }, { isLoading: true }].map((state) => (
          <Row key={size + JSON.stringify(state)}>
            {variants.map((variant) => (
              <Button key={variant} variant={variant} size={size} {...state}>
                <Icon name="Settings" />
                {variant}
              </Button>
            ))}
            {variants.slice(0, 4).map((variant) => (
              <Button key={variant} variant={variant} size={size} {...state} aria-label="Close">
                <Icon name="XMark" />
              </Button>
            ))}
          </Row>
        )),
      )}
      <Row>
        <LoadingIndicator aria-label="Loading" />
        <LoadingIndicator size="medium" />
        <LoadingIndicator size="large" />
      </Row>
      <div style={{ width: 180 }}>
        <Button isTruncated>A label that is far too long for its place</Button>
      </div>
    </Family>
  );
}

function Texts() {
  const variants = ["heading-1", "heading-2", "heading-3", "heading-4", "heading-5", "heading-6"] as const;
  return (
    <Family title="Text">
      {[...variants, "large", "body", "small", "xsmall"].map((variant) => (
        <Text key={variant} variant={variant as (typeof variants)[number]}>
          {variant}: The quick brown fox jumps over příliš žluťoučký kůň, быстрая лиса
        </Text>
      ))}
      <Row>
        {(["default", "muted", "danger", "success"] as const).map((color) => (
          <Text key={color} as="span" color={color}>
            {color}
          </Text>
        ))}
        {(["default", "error", "success"] as const).map((variant) => (
          <Caption key={variant} variant={variant}>
            A caption in the {variant} look
          </Caption>
        ))}
      </Row>
      <Row>
        <Tag>Czech</Tag>
        <Tag iconName="Language" removeAriaLabel="Remove Czech" onRemove={() => {}}>
          Czech
        </Tag>
        <Divider orientation="vertical" />
        <Text as="span">beside a divider</Text>
      </Row>
      <Divider verticalMargin="small" />
    </Family>
  );
}

function Badges() {
  const variants = ["success", "danger", "warning", "info", "neutral", "beta"] as const;
  return (
    <Family title="Badges">
      {(["large", "medium", "small"] as const).map((size) => (
        <Row key={size}>
          {variants.map((variant) => (
            <Fragment key={variant}>
              <Badge variant={variant} size={size}>
                {variant}
              </Badge>
              <Badge variant={variant} size={size} iconName="Check" />
            </Fragment>
          ))}
        </Row>
      ))}
    </Family>
  );
}

function Alerts() {
  return (
    <Family title="Alerts">
      {(["info", "success", "warning", "error"] as const).map((type) => (
        <Alert
          key={type}
          type={type}
          message={`This is what an alert of the type ${type} says to the person who reads it.`}
          primaryAction={{ label: "Try again" }}
          secondaryAction={{ label: "Learn more" }}
          closeAction={{ "aria-label": "Close" }}
          inline={type === "success"}
        />
      ))}
      <Spacer padding="md" gap="sm" debug>
        <Alert message="An alert with a message alone" />
      </Spacer>
    </Family>
  );
}

function Icons() {
  return (
    <Family title="Icons">
      <Row>
        {Object.keys(artwork).map((name) => (
          <span key={name} title={name}>
            <Icon name={name as IconName} />
          </span>
        ))}
      </Row>
    </Family>
  );
}

function Controls() {
  const options = [
    { value: "female", label: "Female" },
    { value: "male", label: "Male" },
    { value: "none", label: "None", disabled: true },
  ];
  return (
    <Family title="Controls">
      {(["medium", "small"] as const).map((size) => (
        <Row key={size}>
          <Checkbox size={size} label="Off" />
          <Checkbox size={size} label="On" defaultChecked description="With a description" />
          <Checkbox size={size} label="Required" required errorMessage="Please agree" />
          <Checkbox size={size} label="Disabled" disabled defaultChecked />
          <ToggleGroup options={options} size={size} ariaLabel={`Voice, ${size}`} />
        </Row>
      ))}
      <Row>
        <Switch label="Off" />
        <Switch label="On" defaultChecked />
        <Switch label="Disabled" defaultChecked disabled />
        <Switch label="Read only" checked readOnly />
        <Switch label="Named without a visible label" showLabel={false} />
      </Row>
      <Row>
        {(["pro", "free", "default"] as const).map((variant) => (
          <Fragment key={variant}>
            <Avatar displayName="Ada Lovelace" variant={variant} />
            <Avatar as="button" displayName="Ada Lovelace" variant={variant} size="small" />
          </Fragment>
        ))}
        <Waveform active />
        <Waveform active={false} />
        <Waveform active bars={4} className="cav-compact" />
      </Row>
      <Tabs.Root defaultValue="general">
        <Tabs.List aria-label="Settings">
          <Tabs.Trigger value="general">General</Tabs.Trigger>
          <Tabs.Trigger value="developer">Developer</Tabs.Trigger>
        </Tabs.List>
        <Tabs.Content value="general">What belongs to the general tab</Tabs.Content>
        <Tabs.Content value="developer">What belongs to the developer tab</Tabs.Content>
      </Tabs.Root>
    </Family>
  );
}

function Fields() {
  return (
    <Family title="Fields">
      {(["medium", "small"] as const).map((size) => (
        <Row key={size}>
          {[{}, { isError: true, required: true }, { isSuccess: true }, { disabled: true }].map((state, i) => (
            <Textfield.Root key={JSON.stringify(state)} id={`${size}-${i}`} size={size} {...state}>
              <Textfield.Label tooltipContent="It stands in the invitation" tooltipTriggerAriaLabel="Explanation">
                Meeting link
              </Textfield.Label>
              <Textfield.Input
                value={i ? "https://meet.example/abc" : undefined}
                placeholder="Paste a link"
                icon={{ name: "Link" }}
                isClearable
                clearButtonAriaLabel="Clear"
                onChange={() => {}}
              />
              <Caption id={`${size}-${i}-caption`} variant={"isError" in state ? "error" : "default"}>
                From the invitation
              </Caption>
            </Textfield.Root>
          ))}
        </Row>
      ))}
      <Row>
        {[{}, { isError: true }, { disabled: true }].map((state, i) => (
          <Select.Root key={JSON.stringify(state)} id={`language-${i}`} size="small" {...state}>
            <LanguageSelect />
          </Select.Root>
        ))}
        <Select.Root id="languages">
          <Select.Input isMulti aria-label="Languages" options={languages} defaultValue={languages.slice(0, 2)} />
        </Select.Root>
      </Row>
      <Row>
        <Textfield.Root id="password" size="small">
          <Textfield.Label>Password</Textfield.Label>
          <Textfield.Input type="password" value="secret" visibilityButtonAriaLabel="Show" onChange={() => {}} />
        </Textfield.Root>
      </Row>
    </Family>
  );
}

function Menus() {
  return (
    <Family title="Menus">
      <Row>
        <DropdownMenu>
          <DropdownMenuTrigger size="small">Account</DropdownMenuTrigger>
          <DropdownMenuContent align="start">
            <DropdownMenuLabel>ada@example.com</DropdownMenuLabel>
            <DropdownMenuItem title="Settings" />
            <DropdownMenuItem title="Unavailable" readOnly description="Only the host may do this" />
            <DropdownMenuItem title="Disabled" disabled />
            <DropdownMenuSeparator />
            <DropdownMenuCheckboxItem title="Subtitles" checked>
              <DropdownMenuItemGroup variant="muted">on</DropdownMenuItemGroup>
            </DropdownMenuCheckboxItem>
            <DropdownMenuCheckboxItem title="Voice" checked={false} />
            <DropdownMenuSeparator />
            <DropdownMenuRadioGroup value="formal">
              <DropdownMenuRadioItem value="formal">Formal</DropdownMenuRadioItem>
              <DropdownMenuRadioItem value="informal">Informal</DropdownMenuRadioItem>
            </DropdownMenuRadioGroup>
            <DropdownMenuSeparator />
            <DropdownMenuItem>
              <DropdownMenuItemGroup variant="danger">
                <Icon name="ArrowEndOnRectangle" /> Sign out
              </DropdownMenuItemGroup>
            </DropdownMenuItem>
          </DropdownMenuContent>
        </DropdownMenu>
        <Tooltip content="A tooltip says in a few words what a control does">
          <Button size="small">Explained</Button>
        </Tooltip>
      </Row>
    </Family>
  );
}

const languages = ["Czech", "English", "Brazilian Portuguese", "Japanese"].map((label) => ({ value: label, label }));

function LanguageSelect() {
  return (
    <Select.Input
      aria-label="Language"
      options={languages}
      defaultValue={languages[0]}
      isSearchable={false}
      menuPlacement="auto"
    />
  );
}

function Dialogs() {
  return (
    <Family title="Dialogs, popovers and toasts">
      <Row>
        <DialogButton name="Narrow dialog" size="narrow" subtitle="Your meeting goes on meanwhile">
          <Textfield.Root id="code" size="small">
            <Textfield.Label>Access code</Textfield.Label>
            <Textfield.Input placeholder="Six letters" />
          </Textfield.Root>
          <Select.Root id="dialog-language" size="small">
            <LanguageSelect />
          </Select.Root>
        </DialogButton>
        <DialogButton
          name="Wide dialog"
          size="wide"
          alignment="start"
          contentScrollable
          tertiaryAction={{ label: "Learn more" }}
        >
          <p>{"A long text that has to be read to its end. ".repeat(60)}</p>
        </DialogButton>
        <PopoverButton />
        {(["success", "info", "warning", "error"] as const).map((type) => (
          <Button
            key={type}
            size="small"
            onClick={() => toast[type](`A toast of the type ${type}`, { description: "And what it means for you" })}
          >
            Toast {type}
          </Button>
        ))}
      </Row>
      <Toaster closeButton />
    </Family>
  );
}

function DialogButton({ name, children, ...props }: DialogContentProps & { name: string }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button size="small" onClick={() => setOpen(true)}>
        {name}
      </Button>
      <Dialog open={isOpen} onOpenChange={setOpen}>
        <DialogContent
          title="Verify that it is you"
          ariaCloseLabel="Close"
          primaryAction={{ label: "Verify", variant: "primary", isCloseAction: true }}
          secondaryAction={{ label: "Cancel", isCloseAction: true }}
          {...props}
        >
          {children}
        </DialogContent>
      </Dialog>
    </>
  );
}

function PopoverButton() {
  const [isOpen, setOpen] = useState(false);
  return (
    <Popover open={isOpen} onOpenChange={setOpen}>
      <PopoverAnchor>
        <Button size="small" onClick={() => setOpen(!isOpen)}>
          Popover
        </Button>
      </PopoverAnchor>
      <PopoverContent
        title="You are not verified"
        name="Incognito"
        primaryAction={{ label: "Verify now", variant: "primary", size: "small" }}
        secondaryAction={{ label: "Later", variant: "ghost", size: "small", isCloseAction: true }}
      >
        <Text variant="small">Others see your name with a question mark.</Text>
      </PopoverContent>
    </Popover>
  );
}

function Panels() {
  const [width, setWidth] = useState(380);
  const [container, setContainer] = useState<HTMLElement | null>(null);
  return (
    <Family title="Side panel">
      <div ref={setContainer} className="panels">
        <div className="panel">
          <SidePanel.Resizer
            container={container}
            width={width}
            minWidth={280}
            maxWidth={480}
            defaultWidth={380}
            onWidthChange={setWidth}
          />
          <SidePanel.Panel width={width} minWidth={280} maxWidth={480} activeSectionName="translation">
            <SidePanel.Section sectionName="translation">
              <PanelRows />
            </SidePanel.Section>
          </SidePanel.Panel>
        </div>
      </div>
    </Family>
  );
}

function PanelRows() {
  const [isOn, setOn] = useState(true);
  const switchProps = { checked: isOn, onCheckedChange: setOn };
  const rows = (
    <>
      <SidePanel.Item iconName="Language" title="Target language" description="Brazilian Portuguese" />
      <SidePanel.Item
        title="Customizations"
        titleBadge={{ text: "3" }}
        description="A long description that does not fit into the panel"
        content={<Icon name="ArrowEnd" size="tiny" />}
      />
      <SidePanel.ItemWithSwitch iconName="SpeakerWave" title="Voice translation" {...{ switchProps }} />
      <SidePanel.ItemWithSwitch title="Glossaries" description="Not available" isDisabled {...{ switchProps }} />
    </>
  );
  return (
    <>
      <SidePanel.ItemGroup title="Plain group">{rows}</SidePanel.ItemGroup>
      <SidePanel.ItemGroup
        title="Grouped rows"
        variant="grouped"
        headerIcon={<Icon name="Sliders" />}
        titleTooltip="Only the translation manager can change these"
      >
        {rows}
      </SidePanel.ItemGroup>
      <SidePanel.ItemGroup title="Without rows">{null}</SidePanel.ItemGroup>
    </>
  );
}
