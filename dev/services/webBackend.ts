import type { AccountServer } from "./accounts";
import type { Routes } from "./server";

const QUESTION = '{"jsonrpc":"2.0","method":"getClientState","params":{"v":"20180814"},"id":1}';

/** The maker's web backend, as far as the application asks it: whose account a token belongs to. */
export function webBackendRoutes(accounts: AccountServer, violation: (text: string) => void): Routes {
  return {
    "POST /web": async (request) => {
      const question = await request.text();
      if (question !== QUESTION) violation(`the web backend is asked ${question}`);
      if (request.headers.get("content-type") !== "application/json; charset=utf-8")
        violation("the web backend is asked without its content type");
      const person = accounts.personOf(request);
      if (!person) return Response.json({ error: { code: 401, message: "unauthorized" } }, { status: 401 });
      const { accountId, organization } = person;
      return Response.json({
        jsonrpc: "2.0",
        id: 1,
        result: {
          loginState: { accountId, organizationId: organization?.id ?? null },
          featureSet: { subscription: { teamManagement: organization?.managesTeam ?? false } },
        },
      });
    },
  };
}
