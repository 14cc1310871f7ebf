import type { Environment } from "../../common/environments";
import { DEFAULT_UI_LOCALE, type UiLocale } from "../../common/i18n/locales";
import type { DiduvStatus, VcaStateSnapshot } from "../../common/meeting";

/** What the main process knows of the running application. Nothing of it is written to disk. */
export interface AppState {
  /** The main window's meeting connection is up, or being made. */
  isConnected: boolean;
  /** The meeting has been without its backend for a while: nothing is translated, whatever its last state says. */
  isConnectionGone: boolean;
  appStatus: string;
  /** The active target language, or "ORIGINAL". */
  currentLanguage: string;
  currentEnvironment: Environment;
  uiLocale: UiLocale;
  currentDiduvStatus: DiduvStatus;
  showOriginalTranscription: boolean;
  vcaState: VcaStateSnapshot | null;
  /** Stands for the meeting in what the application tells of its use: a pseudonym. */
  conferenceSessionId: string | null;
}

let state: AppState = {
  isConnected: false,
  isConnectionGone: false,
  appStatus: "Disconnected",
  currentLanguage: "ORIGINAL",
  currentEnvironment: "prod",
  uiLocale: DEFAULT_UI_LOCALE,
  currentDiduvStatus: { playbackActive: false, diduvEnabled: true },
  showOriginalTranscription: false,
  vcaState: null,
  conferenceSessionId: null,
};

export const appState = (): Readonly<AppState> => state;

/** Changes the state only. Whoever changes something that the tray shows runs the state hub afterwards. */
export function patchAppState(fields: Partial<AppState>): void {
  state = { ...state, ...fields };
}
