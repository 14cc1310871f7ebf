import {
  INITIAL_ORVEL_STATE,
  INITIAL_TEAMS_STATE,
  INITIAL_ZOOM_STATE,
  type OrvelAuthState,
  type TeamsAuthState,
  type ZoomAccountState,
} from "../../common/accounts";
import { desktop } from "../desktop";
import { pageStore } from "./pageStore";

export interface AuthStoreState {
  teams: TeamsAuthState;
  zoom: ZoomAccountState;
  orvel: OrvelAuthState;
}

const [store, patch] = pageStore<AuthStoreState>({
  teams: INITIAL_TEAMS_STATE,
  zoom: INITIAL_ZOOM_STATE,
  orvel: INITIAL_ORVEL_STATE,
});

export const useAuthStore = store;

/** Takes over account states as the main process announces them, each whole. */
export function setAccounts(accounts: Partial<AuthStoreState>): void {
  patch(accounts);
}

export const teamsLogin = () => desktop()?.settingsTeamsLogin();
export const teamsDisconnect = () => desktop()?.settingsTeamsDisconnect();
export const orvelLogin = () => desktop()?.startOrvelLogin();
export const orvelLogout = () => desktop()?.orvelLogout();
