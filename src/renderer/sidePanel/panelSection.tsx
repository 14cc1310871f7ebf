import { createContext, type ReactNode, useCallback, useContext, useMemo, useState } from "react";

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
  /** Where the user comes from: the row that led there takes the focus back. */
  previousSectionName: SectionName | null;
  changeSection(name: SectionName): void;
}

const MeetingSidePanelContext = createContext<MeetingSidePanelContextValue>({
  activeSectionName: MeetingSidePanelSectionName.OVERVIEW,
  previousSectionName: null,
  changeSection: () => {},
});

export const useMeetingSidePanelContext = () => useContext(MeetingSidePanelContext);

export function MeetingSidePanelContextProvider({ children }: { children: ReactNode }) {
  const [[activeSectionName, previousSectionName], setSections] = useState<[SectionName, SectionName | null]>([
    MeetingSidePanelSectionName.OVERVIEW,
    null,
  ]);
  const changeSection = useCallback(
    (name: SectionName) => setSections((sections) => (name === sections[0] ? sections : [name, sections[0]])),
    [],
  );
  const value = useMemo(
    () => ({ activeSectionName, previousSectionName, changeSection }),
    [activeSectionName, previousSectionName, changeSection],
  );
  return <MeetingSidePanelContext value={value}>{children}</MeetingSidePanelContext>;
}
