import { DEMO_MEETING, DEMO_TEAMS_MEETING } from "../services/demo/meetings";
import type { Computer } from "./computer";
import type { RunningApplication } from "./state";

/** The same meeting in Zoom's page for browsers. */
const DEMO_IN_BROWSER = `${DEMO_MEETING.replace("/j/", "/wc/")}/join`;

interface Call {
  label: string;
  names: { win32: string; darwin: string };
  doing: RunningApplication;
}

/** The calls that a person can begin on the desk. */
const CALLS: Call[] = [
  {
    label: "Zoom",
    names: { win32: "Zoom", darwin: "us.zoom.xos" },
    doing: { windows: ["Zoom Meeting"], joinLink: DEMO_MEETING },
  },
  {
    label: "Microsoft Teams",
    names: { win32: "ms-teams", darwin: "com.microsoft.teams2" },
    doing: { windows: ["Meeting | Microsoft Teams"], joinLink: DEMO_TEAMS_MEETING.joinUrl },
  },
  {
    label: "Chrome",
    names: { win32: "chrome", darwin: "com.google.Chrome" },
    doing: { windows: ["Zoom Meeting - Google Chrome"], tabs: [DEMO_IN_BROWSER] },
  },
];

const nameOf = ({ names }: Call) => (process.platform === "darwin" ? names.darwin : names.win32);

/** Which calls there are, and which of them run. */
export const calls = (computer: Computer) =>
  CALLS.map((call) => ({ label: call.label, runs: nameOf(call) in computer.state.applications }));

/** Begins a call, or ends the one that runs. */
export function toggleCall(computer: Computer, label: string): void {
  const call = CALLS.find((call) => call.label === label);
  if (!call) throw new Error(`no call in "${label}"`);
  const name = nameOf(call);
  const runs = name in computer.state.applications;
  computer.run(name, runs ? null : { microphone: true, audible: true, ...call.doing });
}

/** Whether the user is in a call there, on Windows or a Mac. */
export function isInTeams({ state }: Computer): boolean {
  const { names } = CALLS.find(({ label }) => label === "Microsoft Teams")!;
  return names.win32 in state.applications || names.darwin in state.applications;
}
