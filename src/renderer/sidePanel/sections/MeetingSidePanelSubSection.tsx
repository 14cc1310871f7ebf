import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import type { CustomizationsPage } from "../../../common/ipcContract";
import { Button, Icon, SidePanel, Text } from "../../design-system";
import { desktop } from "../../desktop";
import { MeetingSidePanelSectionName, type SectionName, useMeetingSidePanelContext } from "../panelSection";

interface MeetingSidePanelSubSectionProps {
  sectionName: SectionName;
  title: string;
  headerEnd?: ReactNode;
  /** Where the web application manages what the list holds. */
  manage: CustomizationsPage;
  children: ReactNode;
}

/** A list in the overview's place, with the way back above it. */
export function MeetingSidePanelSubSection(props: MeetingSidePanelSubSectionProps) {
  const { sectionName, title, headerEnd, manage, children } = props;
  const { t } = useTranslation();
  const { changeSection } = useMeetingSidePanelContext();
  return (
    <SidePanel.Section sectionName={sectionName} withPadding={false}>
      <div className="side-panel-section">
        <header>
          <Button
            variant="ghost"
            size="small"
            aria-label={t("sidePanel.backAria")}
            // The row that led here is gone, and its focus with it.
            autoFocus
            onClick={() => changeSection(MeetingSidePanelSectionName.OVERVIEW)}
          >
            <Icon name="ArrowStart" />
          </Button>
          <Text as="h2" variant="heading-5">
            {title}
          </Text>
          <div className="__end">{headerEnd}</div>
        </header>
        <div className="__body">{children}</div>
        <footer>
          <Button variant="ghost" size="small" fullWidth onClick={() => desktop()?.openCustomizationsPage(manage)}>
            <Icon name="Settings" />
            {t("sidePanel.manageInOrvel")}
          </Button>
        </footer>
      </div>
    </SidePanel.Section>
  );
}
