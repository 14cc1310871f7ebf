import { Fragment } from "react";
import {
  Alert,
  Avatar,
  Badge,
  Button,
  Caption,
  Checkbox,
  Divider,
  Icon,
  type IconName,
  LoadingIndicator,
  Select,
  Spacer,
  Switch,
  Tabs,
  Tag,
  Text,
  Textfield,
  ToggleGroup,
  Waveform,
} from "../../src/renderer/design-system";
import { artwork } from "../../src/renderer/design-system/icon/artwork";
import { Dialogs, Menus, Panels } from "./overlays";
import { Family, LanguageSelect, languages, Row } from "./parts";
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
