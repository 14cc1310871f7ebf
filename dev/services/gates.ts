import type { Handler, Routes } from "./server";

const CORS = {
  "Access-Control-Allow-Origin": "*",
  "Access-Control-Allow-Headers": "*",
  "Access-Control-Allow-Methods": "POST",
};

/** The feature-gate service. Whoever starts it decides which gates are open; one that isn't named is closed. */
export class FeatureGates {
  /** What a newcomer gets to see. */
  readonly open = new Set([
    "vca_diduv_style",
    "diduv_app_verification_badge",
    "diduv_allow_language_selection_access_code",
    "diduv_app_beta_update_channel",
    "diduv_enable_style_profiles",
  ]);

  // Pages ask this service themselves, from their own origin.
  readonly routes: Routes = {
    "OPTIONS /v1/initialize": () => new Response(null, { status: 204, headers: CORS }),
    "POST /v1/initialize": () => this.#initialize(),
    "OPTIONS /v1/rgstr": () => new Response(null, { status: 204, headers: CORS }),
    "POST /v1/rgstr": () => Response.json({ success: true }, { status: 202, headers: CORS }),
  };

  #initialize(): ReturnType<Handler> {
    const gates = [...this.open].map((name) => [
      name,
      { name, value: true, rule_id: "local", secondary_exposures: [] },
    ]);
    return Response.json(
      {
        has_updates: true,
        time: Date.now(),
        hash_used: "none",
        feature_gates: Object.fromEntries(gates),
        dynamic_configs: {},
        layer_configs: {},
      },
      { headers: CORS },
    );
  }
}
