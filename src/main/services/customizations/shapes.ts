import { listOf, z } from "../../../common/shapes";

/** What the customization services answer, as the application keeps it. */

const filledText = z.string().check(z.refine((text) => text.trim() !== ""));

/** What can't be named goes by its id. */
const toNamed = <T extends { id: string; name?: string }>(entry: T) => ({ ...entry, name: entry.name ?? entry.id });

const nameable = { id: z.string(), name: z.catch(z.optional(filledText), undefined) };

const sortedByName = <T extends { name: string }>(entries: T[]) =>
  entries.toSorted((a, b) => a.name.localeCompare(b.name));

const shared = z.catch(z.boolean(), false);

/** How an organisation may control a profile. Any other word leaves the profile to the user. */
const usageControl = z.catch(z.nullable(z.enum(["enforced", "default", "none", "carveOut"])), null);

export const customizationOptions = z.pipe(
  listOf(z.pipe(z.object(nameable), z.transform(toNamed))),
  z.transform(sortedByName),
);

export const styleProfileSummaries = z.pipe(
  listOf(z.pipe(z.object({ ...nameable, shared }), z.transform(toNamed))),
  z.transform(sortedByName),
);

export const styleProfile = z.pipe(
  z.object({
    ...nameable,
    glossaries: listOf(z.object({ id: z.string(), name: z.catch(z.string(), "") })),
    glossaryPriorityEnabled: z.catch(z.boolean(), false),
    spokenTerms: listOf(z.object({ id: z.string() })),
  }),
  z.transform(({ spokenTerms, ...profile }) => ({
    ...toNamed(profile),
    spokenTermsListId: spokenTerms[0]?.id ?? null,
  })),
);

export const userCustomization = z.object({
  languageSystemId: z.catch(z.nullable(z.string()), null),
  usageControl,
});
