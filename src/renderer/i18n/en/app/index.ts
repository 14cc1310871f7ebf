import { account } from "./account";
import { codeChallenge } from "./codeChallenge";
import { connectedView } from "./connectedView";
import { connectingView } from "./connectingView";
import { errorBoundary } from "./errorBoundary";
import { errorCard } from "./errorCard";
import { header } from "./header";
import { help } from "./help";
import { idle } from "./idle";
import { liveMessages } from "./liveMessages";
import { meetings } from "./meetings";
import { notices } from "./notices";
import { notifications } from "./notifications";
import { onboarding } from "./onboarding";
import { permissions } from "./permissions";
import { playbackBuffer } from "./playbackBuffer";
import { postCallSurvey } from "./postCallSurvey";
import { proxyAuth } from "./proxyAuth";
import { settings } from "./settings";
import { sidebar } from "./sidebar";
import { sidePanel } from "./sidePanel";
import { statusPill } from "./statusPill";
import { transcriptView } from "./transcriptView";
import { updateButton } from "./updateButton";
import { updater } from "./updater";
import { workspace } from "./workspace";

export const app = {
  meetings,
  transcriptView,
  liveMessages,
  notices,
  connectedView,
  connectingView,
  proxyAuth,
  codeChallenge,
  account,
  header,
  sidebar,
  postCallSurvey,
  statusPill,
  updateButton,
  updater,
  workspace,
  idle,
  help,
  permissions,
  onboarding,
  settings,
  sidePanel,
  errorBoundary,
  notifications,
  errorCard,
  playbackBuffer,
} as const;
