import type { TextResources } from "./resources";

declare module "i18next" {
  interface CustomTypeOptions {
    // The first names the texts read without a prefix; "common:action.cancel" is known because of the second.
    defaultNS: ["app", "common"];
    resources: TextResources;
  }
}
