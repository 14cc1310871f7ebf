import { type FormEvent, useEffect } from "react";
import { useTranslation } from "react-i18next";
import { parseMeetingTarget } from "../../common/meetingLinks/parse";
import { Button, Caption, Textfield } from "../design-system";
import { reportProduct } from "../observability/reportProduct";
import { connectMeeting } from "../session/actions";
import { setConnectPromptReason, useUiStore } from "../stores/uiStore";
import type { MeetingLink } from "./useMeetingLink";
import "../page/autofillFlash.css";

const NO_BREAK_SPACE = "\u00a0";

export function JoinForm({ link }: { link: MeetingLink }) {
  const { t } = useTranslation();
  const promptReason = useUiStore((state) => state.connectPromptReason);
  const target = parseMeetingTarget(link.meetingUrl);
  const isEmpty = !link.meetingUrl.trim();
  const hasError = !target && !isEmpty;

  useEffect(() => {
    if (hasError)
      reportProduct({ kind: "errorDisplayed", errorCode: "invalid_meeting_url", contextId: "meeting-join" });
  }, [hasError]);

  function submit(event: FormEvent): void {
    event.preventDefault();
    if (!target) return;
    reportProduct({ kind: "formSubmitted", formId: "meeting-join" });
    setConnectPromptReason(null);
    connectMeeting(target.platform, target.number, target.meetingUrl, link.meetingCell ?? target.cell);
  }

  /** Never empty, so that the line keeps its height. */
  function hint(): string {
    if (hasError) return t("idle.urlError");
    if (isEmpty && promptReason === "teams-id-unresolved") return t("idle.manualLinkNeeded");
    if (link.pastedPlatform) {
      return t("idle.pastedToastTitle", { platform: t(`meetings.platform.${link.pastedPlatform}`) });
    }
    return NO_BREAK_SPACE;
  }

  return (
    <form className="join-form" onSubmit={submit}>
      <div className={link.pastedPlatform ? "join-form-field autofill-flash" : "join-form-field"}>
        <Textfield.Root id="meeting-url" size="medium" isError={hasError}>
          <Textfield.Label>{t("idle.urlLabel")}</Textfield.Label>
          <Textfield.Input
            ref={link.field}
            value={link.meetingUrl}
            spellCheck={false}
            autoComplete="off"
            onChange={(event) => link.type(event.target.value)}
            onPaste={link.paste}
          />
        </Textfield.Root>
      </div>
      <Button type="submit" variant="primary" disabled={!target}>
        {t("idle.submit")}
      </Button>
      <output className="join-form-caption">
        <Caption id="meeting-url-caption" variant={hasError ? "error" : "default"}>
          {hint()}
        </Caption>
      </output>
    </form>
  );
}
