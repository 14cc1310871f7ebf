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

/**
 * The main window's texts. All languages have the same ones, and whoever writes them sees what stands here and not the
 * screen: whatever a text doesn't say by itself stands in a comment.
 *
 * Some things have two names here. "Diduv translation", "voice translation": the translation as speech. "Live
 * translation", "translation": all of it, written and spoken. "Meeting", "call": the same. "Bot": the participant that the
 * application sends into the meeting, to listen. "Translation manager", "meeting manager", "host" in the texts for
 * developers: the person who decides about everybody's translation; elsewhere the host leads the meeting itself.
 * "Transcription": what was said, in its own language. "Transcript": all that is kept of a meeting, with the translation.
 */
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
