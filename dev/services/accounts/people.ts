/** Somebody who can sign in. */
export interface Person {
  accountId: number;
  name: string;
  email: string;
  organization?: { id: string; name: string; managesTeam: boolean };
  /** The cell of the maker's services that holds this account. */
  assignedCell?: string;
}

/** Who the sign-in page offers: a member of an organisation, and somebody on their own in another cell. */
export const people: readonly Person[] = [
  {
    accountId: 1001,
    name: "Ada Moreau",
    email: "ada.moreau@orvel.example",
    organization: { id: "org-7", name: "Lighthouse Studio", managesTeam: true },
  },
  { accountId: 1002, name: "Ben Okafor", email: "ben.okafor@orvel.example", assignedCell: "hnd" },
];
