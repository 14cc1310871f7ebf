import type {
  ActiveProfileResult,
  RpcResult,
  StyleProfile,
  StyleProfileSummary,
  UserCustomization,
} from "../../common/customizations";
import type { Environment } from "../../common/environments";
import { desktop } from "../desktop";

/** What the page asks of the service that holds the account's style profiles. A rejection counts as a failure, too. */
export interface StyleProfileGateway {
  getActiveProfile(): Promise<ActiveProfileResult>;
  listProfiles(): Promise<RpcResult<StyleProfileSummary[]>>;
  getProfile(id: string): Promise<RpcResult<StyleProfile>>;
  /** Assigns the user a profile, or none of their own. */
  updateUserCustomization(languageSystemId: string | null): Promise<RpcResult<UserCustomization>>;
}

let installed: StyleProfileGateway | null = null;

export const getStyleProfileGateway = () => installed;

export function setStyleProfileGateway(gateway: StyleProfileGateway | null): void {
  installed = gateway;
}

/** The road over the main process. Each call goes to the environment of its moment. */
export function createBridgeStyleProfileGateway(environment: () => Environment): StyleProfileGateway {
  const bridge = () => desktop()!;
  return {
    getActiveProfile: async () => bridge().customizationsActiveProfile(environment()),
    listProfiles: async () => bridge().customizationsListProfiles(environment()),
    getProfile: async (id) => bridge().customizationsGetProfile(id, environment()),
    updateUserCustomization: async (id) => bridge().customizationsUpdateUserCustomization(id, environment()),
  };
}
