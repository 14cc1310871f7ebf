import { Fragment, type ReactNode } from "react";
import {
  Alert,
  Badge,
  Button,
  Caption,
  Divider,
  Icon,
  type IconName,
  LoadingIndicator,
  Spacer,
  Tag,
  Text,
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
