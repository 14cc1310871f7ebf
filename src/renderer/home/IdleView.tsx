import { useTranslation } from "react-i18next";
import { Text } from "../design-system";
import { DiduvChip } from "../meeting/DiduvChip";
import { useDetectedMeetingStore } from "../stores/detectedMeetingStore";
import { DetectedMeetingCard } from "./DetectedMeetingCard";
import { JoinForm } from "./JoinForm";
import { useMeetingLink } from "./useMeetingLink";
import "./home.css";

/** The way into a meeting: a link, or a meeting found on this computer. */
export function IdleView() {
  const { t } = useTranslation();
  const joinMode = useDetectedMeetingStore(({ detected }) => detected?.joinMode);
  const link = useMeetingLink();
  return (
    <div className="idle-view">
      <div className="idle-title">
        <Text as="h1" variant="heading-2">
          {t("idle.title")}
        </Text>
        <DiduvChip platform="zoom" />
        <DiduvChip platform="teams" />
        <DiduvChip platform="meet" />
      </div>
      <Text color="muted">{t("idle.subtitle")}</Text>
      <DetectedMeetingCard />
      {joinMode !== "auto" && <JoinForm link={link} />}
    </div>
  );
}
