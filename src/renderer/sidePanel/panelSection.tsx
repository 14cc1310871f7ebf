import { createContext, type ReactNode, useContext, useMemo, useState } from "react";

/** What fills the panel: the overview, or one of the lists that its rows open. */
export const MeetingSidePanelSectionName = {
  OVERVIEW: "overview",
  STYLE_PROFILES: "styleProfiles",
  GLOSSARY: "glossary",
  SPOKEN_TERMS: "spoken-terms",
} as const;

export type SectionName = (typeof MeetingSidePanelSectionName)[keyof typeof MeetingSidePanelSectionName];

interface MeetingSidePanelContextValue {
  activeSectionName: SectionName;
  changeSection(name: SectionName): void;
}

const MeetingSidePanelContext = createContext<MeetingSidePanelContextValue>({
  activeSectionName: MeetingSidePanelSectionName.OVERVIEW,
  changeSection: () => {},
});

export const useMeetingSidePanelContext = () => useContext(MeetingSidePanelContext);

export function MeetingSidePanelContextProvider({ children }: { children: ReactNode }) {
  const [activeSectionName, changeSection] = useState<SectionName>(MeetingSidePanelSectionName.OVERVIEW);
  const value = useMemo(() => ({ activeSectionName, changeSection }), [activeSectionName]);
  return <MeetingSidePanelContext value={value}>{children}</MeetingSidePanelContext>;
}
