import { type FormEvent, useId, useState } from "react";
import { useTranslation } from "react-i18next";
import type { ProxyAuthRequest } from "../../common/accounts";
import { Dialog, DialogContent, Text, Textfield } from "../design-system";
import { respondProxyAuth, useUiStore } from "../stores/uiStore";

/** Exactly one answer goes out for each question: a second one would end all questions of this run. */
const cancel = () => respondProxyAuth(null);

export function ProxyAuthDialog() {
  const request = useUiStore((state) => state.proxyAuthRequest);
  if (!request) return null;
  return (
    <Dialog open onOpenChange={cancel}>
      {/* A rejected answer brings the form back empty. */}
      <ProxyAuthForm key={`${request.proxy} ${request.retry}`} request={request} />
    </Dialog>
  );
}

function ProxyAuthForm({ request: { proxy, retry } }: { request: ProxyAuthRequest }) {
  const { t } = useTranslation();
  const formId = useId();
  const [username, setUsername] = useState("");
  const [password, setPassword] = useState("");

  function submit(event: FormEvent): void {
    event.preventDefault();
    if (username) respondProxyAuth({ username, password });
  }

  return (
    <DialogContent
      size="narrow"
      title={t("proxyAuth.title")}
      ariaCloseLabel={t("common:action.cancel")}
      primaryAction={{
        label: t("proxyAuth.signIn"),
        variant: "primary",
        type: "submit",
        form: formId,
        disabled: !username,
      }}
      secondaryAction={{ label: t("common:action.cancel"), onClick: cancel }}
    >
      <form id={formId} className="flex flex-col gap-4" onSubmit={submit}>
        <Text color={retry ? "danger" : "default"}>
          {t(retry ? "proxyAuth.rejected" : "proxyAuth.description", { proxy })}
        </Text>
        <Textfield.Root id="proxy-username" required>
          <Textfield.Label>{t("proxyAuth.username")}</Textfield.Label>
          <Textfield.Input
            autoComplete="username"
            value={username}
            onChange={(event) => setUsername(event.target.value)}
          />
        </Textfield.Root>
        <Textfield.Root id="proxy-password">
          <Textfield.Label>{t("proxyAuth.password")}</Textfield.Label>
          <Textfield.Input
            type="password"
            autoComplete="current-password"
            value={password}
            onChange={(event) => setPassword(event.target.value)}
          />
        </Textfield.Root>
      </form>
    </DialogContent>
  );
}
