import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { Badge, type IconName, LineIcon, Text } from "../../design-system";
import { useMacPermissions } from "../../permissions/useMacPermissions";
import { StepHeading, StepLayout, type StepMoves } from "../StepLayout";
import { WalkList } from "../WalkList";
import { ConfirmDialog } from "./ConfirmDialog";
import { PermissionButtons } from "./PermissionButtons";
import { type Pane, panesRequired, panesToWalk } from "./walk";

const ICONS: Record<Pane, IconName> = {
  screenRecording: "AudioLines",
  accessibility: "Accessibility",
  fullDiskAccess: "FolderLock",
};

/** Goes through the permissions of macOS that were missing when the step began, one by one. */
export function PermissionsStep({ onBack, onContinue }: StepMoves) {
  const { t } = useTranslation();
  const live = useMacPermissions({ poll: true });
  const { items, index, setIndex } = useWalk(live.permissions);
  const [isConfirming, setConfirming] = useState(false);
  const isLast = items !== null && index >= items.length - 1;

  function proceed(): void {
    if (!items) return;
    if (!isLast) setIndex(index + 1);
    else if (live.permissions && panesRequired(live.permissions).length === 0) onContinue();
    else setConfirming(true);
  }

  return (
    <StepLayout
      onBack={index > 0 ? () => setIndex(index - 1) : onBack}
      nav={<PermissionButtons pane={items?.[index]} isLast={isLast} proceed={proceed} live={live} />}
    >
      <StepHeading>{t("onboarding.permissions.title")}</StepHeading>
      {items?.length === 0 && <AllSet />}
      <WalkList items={useEntries(items ?? [], live.permissions)} current={index} />
      <ConfirmDialog open={isConfirming} onClose={() => setConfirming(false)} onConfirm={onContinue} />
    </StepLayout>
  );
}

type Snapshot = ReturnType<typeof useMacPermissions>["permissions"];

/** The list is made once: an entry that is granted meanwhile stays, and shows it. */
function useWalk(permissions: Snapshot) {
  const [items, setItems] = useState(() => permissions && panesToWalk(permissions));
  const [index, setIndex] = useState(0);
  useEffect(() => {
    if (permissions) setItems((before) => before ?? panesToWalk(permissions));
  }, [permissions]);
  return { items, index, setIndex };
}

function useEntries(panes: readonly Pane[], permissions: Snapshot) {
  const { t } = useTranslation();
  return panes.map((pane) => {
    const texts = { title: t(`permissions.${pane}.label`), body: t(`permissions.${pane}.description`) };
    const badge = <StatusBadge key={pane} isGranted={permissions?.[pane] === "granted"} />;
    return { key: pane, icon: ICONS[pane], ...texts, badge };
  });
}

function StatusBadge({ isGranted }: { isGranted: boolean }) {
  const { t } = useTranslation();
  return (
    <Badge size="small" variant={isGranted ? "success" : "neutral"}>
      {t(isGranted ? "permissions.granted" : "permissions.notGranted")}
    </Badge>
  );
}

function AllSet() {
  const { t } = useTranslation();
  return (
    <Text className="flex items-center gap-2">
      <LineIcon name="ShieldCheck" size={20} />
      {t("onboarding.permissions.allSet")}
    </Text>
  );
}
