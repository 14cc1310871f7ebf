import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useState } from "react";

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
  /** Where the user has just come from: the row that led there takes the focus back. */
  previousSectionName: SectionName | null;
  /** `from` is the section to be left: a late answer must not close one that the user has opened since. */
  changeSection(name: SectionName, from?: SectionName): void;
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
    (name: SectionName, from?: SectionName) =>
      setSections((sections) => {
        const [active] = sections;
        return name === active || (from && from !== active) ? sections : [name, active];
      }),
    [],
  );
  // The row has the focus by now. When it leaves and returns, it must not take it from where the user is.
  useEffect(() => {
    if (previousSectionName) setSections(([active]) => [active, null]);
  }, [previousSectionName]);
  const value = useMemo(
    () => ({ activeSectionName, previousSectionName, changeSection }),
    [activeSectionName, previousSectionName, changeSection],
  );
  return <MeetingSidePanelContext value={value}>{children}</MeetingSidePanelContext>;
}
