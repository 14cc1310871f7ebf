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
import { postCallSurvey } from "./postCallSurvey";
import { proxyAuth } from "./proxyAuth";
import { sidebar } from "./sidebar";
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
  errorBoundary,
  notifications,
  errorCard,
} as const;
