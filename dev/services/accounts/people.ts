/** Somebody who can sign in. */
export interface Person {
  accountId: number;
  name: string;
  email: string;
  organization?: { id: string; name: string; managesTeam: boolean };
  /** The cell of the maker's services that holds this account. */
  assignedCell?: string;
  /** What Microsoft calls this person, in its directory and in every Teams meeting. */
  microsoftId: string;
}

/** Who the sign-in page offers: a member of an organisation, and somebody on their own in another cell. */
export const people: readonly Person[] = [
  {
    accountId: 1001,
    name: "Ada Moreau",
    email: "ada.moreau@orvel.example",
    organization: { id: "org-7", name: "Lighthouse Studio", managesTeam: true },
    microsoftId: "7d0e3c52-41ab-4f0e-9d6b-2f1c8a5b9e31",
  },
  {
    accountId: 1002,
    name: "Ben Okafor",
    email: "ben.okafor@orvel.example",
    assignedCell: "hnd",
    microsoftId: "b4c9a7f8-0d23-4b6e-8e57-63f0d1a2c4b5",
  },
];
