export interface Entry {
  id: string;
  name: string;
}

/** A "language system", as the service calls it. */
export interface StyleProfile extends Entry {
  shared: boolean;
  glossaries: Entry[];
  glossaryPriorityEnabled: boolean;
  spokenTerms: Entry[];
}

/** What an account has to choose from, and the style profile that it is assigned. */
export interface Library {
  glossaries: Entry[];
  spokenTerms: Entry[];
  styleProfiles: StyleProfile[];
  assignment: {
    languageSystemId: string | null;
    /** Who made the assignment: the organisation with one of its rules, or the user, for whom there is no word. */
    usageControl?: "enforced" | "default" | "none" | "carveOut";
  };
  /** The profile of whoever has chosen none. */
  organizationDefault: string | null;
}

export const emptyLibrary = (): Library => ({
  glossaries: [],
  spokenTerms: [],
  styleProfiles: [],
  assignment: { languageSystemId: null, usageControl: "none" },
  organizationDefault: null,
});

const astronomy = { id: "g-astronomy", name: "Astronomy" };
const openEvening = { id: "g-open-evening", name: "Open evening" };
const houseNames = { id: "g-house-names", name: "Names of our houses" };
const stars = { id: "s-stars", name: "Stars and constellations" };

/** Ada's, who plans an open evening at the observatory. */
export const adasLibrary = (): Library => ({
  ...emptyLibrary(),
  glossaries: [astronomy, openEvening, houseNames],
  spokenTerms: [stars],
  styleProfiles: [
    {
      id: "p-visitors",
      name: "Talking to visitors",
      shared: true,
      glossaries: [astronomy, openEvening],
      glossaryPriorityEnabled: true,
      spokenTerms: [stars],
    },
    {
      id: "p-press",
      name: "Press office",
      shared: false,
      // Belongs to somebody else, so it is in none of Ada's lists.
      glossaries: [houseNames, { id: "g-press", name: "Press terms" }],
      glossaryPriorityEnabled: false,
      spokenTerms: [],
    },
  ],
});
