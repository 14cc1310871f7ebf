import { z } from "zod";

/** What the customization services answer, as the application keeps it. */

const filledText = z.string().refine((text) => text.trim() !== "");

/** What can't be named goes by its id. */
const toNamed = <T extends { id: string; name?: string }>(entry: T) => ({ ...entry, name: entry.name ?? entry.id });

const named = z.object({ id: z.string(), name: filledText.optional().catch(undefined) });

/** A list without the entries that aren't valid. What is no list is an empty one. */
const listOf = <T>(entry: z.ZodType<T>) =>
  z
    .array(z.unknown())
    .catch([])
    .transform((values) => values.flatMap((value) => entry.safeParse(value).data ?? []));

const sortedByName = <T extends { name: string }>(entries: T[]) =>
  entries.toSorted((a, b) => a.name.localeCompare(b.name));

/** How an organisation may control a profile. Any other word leaves the profile to the user. */
const usageControl = z.enum(["enforced", "default", "none", "carveOut"]).nullable().catch(null);

export const customizationOptions = listOf(named.transform(toNamed)).transform(sortedByName);

export const styleProfileSummaries = listOf(
  named.extend({ shared: z.boolean().catch(false) }).transform(toNamed),
).transform(sortedByName);

export const styleProfile = named
  .extend({
    glossaries: listOf(z.object({ id: z.string(), name: z.string().catch("") })),
    glossaryPriorityEnabled: z.boolean().catch(false),
    spokenTerms: listOf(z.object({ id: z.string() })),
  })
  .transform(toNamed)
  .transform(({ spokenTerms, ...profile }) => ({ ...profile, spokenTermsListId: spokenTerms[0]?.id ?? null }));

export const userCustomization = z.object({
  languageSystemId: z.string().nullable().catch(null),
  usageControl,
});
