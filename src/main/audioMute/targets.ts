import type { MeetingPlatform, MuteKind } from "../../common/meeting";
import { BROWSERS } from "../detection/meetingApps";

type System = "darwin" | "win32";

/** How the helper knows each platform's own application. Meetings of Meet are always held in a browser. */
const PROCESS_TARGETS: Record<System, Record<MeetingPlatform, string[]>> = {
  darwin: {
    zoom: ["zoom.us", "us.zoom.xos"],
    teams: ["com.microsoft.teams2.helper", "com.microsoft.teams2.modulehost", "com.microsoft.teams2", "MSTeams"],
    meet: [],
  },
  win32: { zoom: ["Zoom"], teams: ["ms-teams"], meet: [] },
};

/** What the helper is to mute. */
export interface MuteTarget {
  kind: MuteKind;
  /** For the log and for error texts. */
  label: string;
  args: string[];
}

export function getAudioMuteTargets(platform: MeetingPlatform, system: string = process.platform): string[] {
  if (system !== "darwin" && system !== "win32") throw new Error(`Unsupported OS: ${system}`);
  return PROCESS_TARGETS[system][platform];
}

const isAmong = (holders: ReadonlySet<string>) => {
  const names = new Set([...holders].map((name) => name.toLowerCase()));
  return (target: string) => names.has(target.toLowerCase());
};

export const nativeAppOnMic = (platform: MeetingPlatform, holders: ReadonlySet<string>): boolean =>
  getAudioMuteTargets(platform).some(isAmong(holders));

/** The one browser that holds the microphone; with none or several of them, nobody knows which one plays the meeting. */
export function pickFallbackTarget(holders: ReadonlySet<string>): MuteTarget {
  const [browser, ...others] = BROWSERS[process.platform as System].filter(isAmong(holders));
  return browser && others.length === 0
    ? { kind: "browser", label: `browser (${browser})`, args: [browser] }
    : { kind: "system", label: "system audio", args: ["--system", String(process.pid)] };
}
