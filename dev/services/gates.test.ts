import { StatsigClient } from "@statsig/js-client";
import { expect, test } from "vitest";
import { FeatureGates } from "./gates";

test("the application's own client reads which gates are open", async () => {
  const gates = new FeatureGates();
  gates.open.clear();
  gates.open.add("new_view");
  const client = new StatsigClient(
    "client-key",
    { userID: "u1" },
    {
      networkConfig: {
        api: "https://gates.orvel.example/v1",
        networkOverrideFunc: async (address, init) => {
          const answer = gates.routes[`${init?.method} ${new URL(address).pathname}`];
          return answer!(new Request(address, init as RequestInit));
        },
      },
      loggingEnabled: "disabled",
    },
  );
  expect(await client.initializeAsync()).toMatchObject({ success: true });
  expect([client.checkGate("new_view"), client.checkGate("other_view")]).toEqual([true, false]);
  await client.shutdown();
});
