/*
 * Answers the customization calls of signed-in people from libraries held in memory, one per
 * account. A request passes from its route to `#serve`, which finds the person, checks host and
 * call, and hands the call with the account's library to the matching entry of `answers`. Updates
 * change that library, so later calls see them.
 */
import type { AccountServer } from "../accounts";
import type { Routes } from "../server";
import { type Call, isRightHost, readCall, type Service } from "./calls";
import { adasLibrary, type Entry, emptyLibrary, type Library } from "./library";

type Violation = (text: string) => void;
/**
 * Ties each service to its own call type, so a handler can't be registered for the calls of
 * another.
 */
type Answers = { [S in Service]: (call: Call<S>, library: Library, violation: Violation) => unknown };

/** The services that hold an account's glossaries, spoken-terms lists and style profiles. */
export class CustomizationServices {
  readonly routes: Routes = {
    "POST /v2/glossary/jsonrpc": (request) => this.#serve("TERMBASE_RPC_URL", request),
    "POST /v1/language-system/jsonrpc": (request) => this.#serve("LANGUAGE_SYSTEM_RPC_URL", request),
    "POST /v1/user-customizations/jsonrpc": (request) => this.#serve("USER_CUSTOMIZATIONS_RPC_URL", request),
  };
  readonly #libraries = new Map<number, Library>([[1001, adasLibrary()]]);

  constructor(
    private readonly accounts: AccountServer,
    private readonly violation: Violation,
  ) {}

  /** What an account has; Ada's when none is named. A test may change it. */
  library(accountId = 1001): Library {
    // A new empty library is stored before it is returned, or changes made to it would be lost by
    // the next call.
    const library = this.#libraries.get(accountId) ?? emptyLibrary();
    this.#libraries.set(accountId, library);
    return library;
  }

  /** What people call the entry of this id, whoever has it. */
  nameOf(id: string): string | undefined {
    // Glossaries inside style profiles are searched too: "g-press" stands in no glossary list,
    // only in the profile "p-press".
    const entries = [...this.#libraries.values()].flatMap(({ glossaries, spokenTerms, styleProfiles }): Entry[] => [
      ...glossaries,
      ...spokenTerms,
      ...styleProfiles,
      ...styleProfiles.flatMap((profile) => profile.glossaries),
    ]);
    return entries.find((entry) => entry.id === id)?.name;
  }

  async #serve<S extends Service>(service: S, request: Request): Promise<Response> {
    const person = this.accounts.personOf(request);
    if (!person) return new Response("", { status: 401 });
    // A wrong host is only reported and the call is still answered, whereas a malformed call below
    // ends with 400.
    if (!isRightHost(service, request, person.assignedCell))
      this.violation(`${person.name}'s customizations are sought at ${new URL(request.url).host}`);
    const read = await readCall(service, request);
    if ("problem" in read) {
      this.violation(`customizations: ${read.problem}`);
      return new Response("", { status: 400 });
    }
    const result = answers[service](read.call, this.library(person.accountId), this.violation);
    // Undefined means not found, as for a style profile id that the library lacks.
    return result === undefined ? new Response("", { status: 404 }) : Response.json({ jsonrpc: "2.0", id: 1, result });
  }
}

const answers: Answers = {
  TERMBASE_RPC_URL: ({ params }, { glossaries, spokenTerms }) =>
    params.includedTermbaseTypes[0] === "translate" ? glossaries : spokenTerms,

  LANGUAGE_SYSTEM_RPC_URL: ({ method, params }, { styleProfiles }) =>
    method === "getAll"
      ? styleProfiles.map(({ id, name, shared }) => ({ id, name, shared }))
      : styleProfiles.find(({ id }) => id === params.id),

  USER_CUSTOMIZATIONS_RPC_URL(call, library, violation) {
    if (call.method === "get") return library.assignment;
    // An enforced assignment stays as it is; the caller gets it back unchanged, and the attempt is
    // reported.
    if (library.assignment.usageControl === "enforced") violation("somebody changes a style profile that is enforced");
    else library.assignment = assignment(library, call.params.request.languageSystemId);
    return library.assignment;
  },
};

/** Whoever clears their own choice gets the organisation's default. */
function assignment({ organizationDefault }: Library, chosen: string | null): Library["assignment"] {
  // A choice carries no `usageControl`. Clearing it with the default "p-press" gives that id and
  // "default"; without a default it gives null and "none".
  if (chosen) return { languageSystemId: chosen };
  return { languageSystemId: organizationDefault, usageControl: organizationDefault ? "default" : "none" };
}
