/** How the user's organisation controls the assigned style profile. */
export type UsageControl = "enforced" | "default" | "none" | "carveOut";

export interface StyleProfileSummary {
  id: string;
  name: string;
  shared: boolean;
}

export interface StyleProfile {
  id: string;
  name: string;
  glossaries: { id: string; name: string }[];
  glossaryPriorityEnabled: boolean;
  spokenTermsListId: string | null;
}

export interface CustomizationOption {
  id: string;
  name: string;
}

export interface CustomizationLists {
  glossaries: CustomizationOption[];
  spokenTerms: CustomizationOption[];
}

export interface ActiveProfileResult {
  profile: StyleProfile | null;
  usageControl: UsageControl | null;
}

export interface UserCustomization {
  languageSystemId: string | null;
  usageControl: UsageControl | null;
}

export type RpcResult<T> =
  { ok: true; value: T } | { ok: false; kind: "unauthenticated" | "unavailable" | "transient"; status: number | null };
