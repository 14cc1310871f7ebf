/*
 * Describes the JSON-RPC calls of three services as schemas and checks incoming requests against
 * them. The types `Service` and `Call` are derived from the same table, so a schema change reaches
 * the handlers as a type change. `readCall` yields a typed call or the first problem it finds;
 * `isRightHost` separately compares the address asked.
 */
import { z } from "zod";
import { type CustomizationAddresses, ENVIRONMENTS, TERMBASE_CELL_TEMPLATES } from "../../../src/common/environments";

/** Every call that the application may make, exactly. */

const filled = z.string().min(1);
/**
 * JSON can't carry undefined, so `params` has to be absent; even null is refused.
 */
const noParams = z.undefined();

const methods = {
  TERMBASE_RPC_URL: {
    getTermbases: z.strictObject({ includedTermbaseTypes: z.tuple([z.enum(["translate", "spoken-terms"])]) }),
  },
  LANGUAGE_SYSTEM_RPC_URL: { get: z.strictObject({ id: filled }), getAll: noParams },
  USER_CUSTOMIZATIONS_RPC_URL: {
    get: noParams,
    update: z.strictObject({ request: z.strictObject({ languageSystemId: filled.nullable() }) }),
  },
} satisfies Record<keyof CustomizationAddresses, Record<string, z.ZodType>>;

type Methods = typeof methods;
export type Service = keyof Methods;
export type Call<S extends Service = Service> = {
  /**
   * Gives a union with one member per method, so that checking `method` narrows `params`.
   */
  [M in keyof Methods[S]]: { method: M; params: z.output<Methods[S][M]> };
}[keyof Methods[S]];

const HEADERS = { accept: "application/json", "content-type": "application/json; charset=utf-8" };

/** The call that a request makes, or what is wrong with it. */
export async function readCall<S extends Service>(
  service: S,
  request: Request,
): Promise<{ call: Call<S> } | { problem: string }> {
  // A body that can't be parsed counts as an empty object and ends as an unknown method.
  const { method, params, ...frame } = (await request.json().catch(() => ({}))) as Record<string, unknown>;
  const known: Record<string, z.ZodType> = methods[service];
  if (typeof method !== "string" || !Object.hasOwn(known, method)) return { problem: `unknown method ${method}` };
  // The comparison is textual, so `jsonrpc` must come before `id`; `method` and `params` may stand
  // anywhere.
  if (JSON.stringify(frame) !== '{"jsonrpc":"2.0","id":1}') return { problem: `${method} is no JSON-RPC call` };
  const { search } = new URL(request.url);
  if (search !== `?request_type=jsonrpc&il=en&method=${method}`)
    return { problem: `${method} is asked with ${search}` };
  for (const [name, value] of Object.entries(HEADERS))
    if (request.headers.get(name) !== value) return { problem: `${method} is asked without its ${name}` };
  const { error } = known[method]!.safeParse(params);
  if (error) return { problem: `${method}: ${z.prettifyError(error).replaceAll(/\s+/g, " ")}` };
  return { call: { method, params } as Call<S> };
}

/** Whether an account of this cell has to ask here. */
export function isRightHost(service: Service, { url }: Request, cell?: string): boolean {
  const addresses = cell
    ? [TERMBASE_CELL_TEMPLATES[service].replace("{cell}", cell)]
    : Object.values(ENVIRONMENTS).map((environment) => environment[service]);
  return addresses.some((address) => new URL(address).host === new URL(url).host);
}
