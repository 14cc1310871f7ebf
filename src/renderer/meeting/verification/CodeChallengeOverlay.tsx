import { useTranslation } from "react-i18next";
import { Dialog } from "../../design-system";
import { cancelCodeChallenge, submitVerificationCode } from "../../session/actions";
import { useSessionStore } from "../../session/activeMeeting";
import { updateCodeChallenge, useUiStore } from "../../stores/uiStore";
import { PairingChallenge } from "./PairingChallenge";
import { ZoomChallenge } from "./ZoomChallenge";
import "./verification.css";

/** The dialog in which the user proves to sit in the meeting, while the session asks for it. */
export function CodeChallengeOverlay() {
  const { t } = useTranslation();
  const challenge = useUiStore((state) => state.codeChallenge);
  const platform = t(`meetings.platform.${useSessionStore(({ session }) => session.platform) ?? "unknown"}`);
  if (!challenge) return null;

  function submit(code: string): void {
    updateCodeChallenge({ status: "submitting", error: null });
    submitVerificationCode(code);
  }

  const { type, token } = challenge;
  return (
    <Dialog open onOpenChange={cancelCodeChallenge}>
      {type === "userProvidesCode" && (
        <ZoomChallenge {...{ challenge, platform }} onSubmit={submit} onCancel={cancelCodeChallenge} />
      )}
      {type !== "userProvidesCode" && token && (
        <PairingChallenge key={token} {...{ token, platform }} onCancel={cancelCodeChallenge} />
      )}
    </Dialog>
  );
}
