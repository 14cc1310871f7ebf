import { ipcRenderer } from "electron";
import type { Api, Members } from "../common/bridges";
import type { Envelope } from "../common/ipcEnvelope";

type Listener = (...args: unknown[]) => void;

/** Builds the functions of a page's bridge object. They pass their arguments on as they are; the main process checks. */
export function buildMembers<M extends Members>(members: M): Api<M> {
  return Object.fromEntries(Object.entries(members).map(([name, member]) => [name, build(member)])) as Api<M>;
}

function build(member: Members[string]): unknown {
  const { channel } = member;
  switch (member.kind) {
    case "request":
      return (...args: unknown[]) => invoke(channel, args);
    case "report":
      return (...args: unknown[]) => ipcRenderer.send(channel, ...args);
    case "setting":
      return (value: unknown) => ipcRenderer.send(channel, member.key, value);
    case "event":
      return (listener: Listener) => subscribe(channel, listener);
  }
}

async function invoke(channel: string, args: unknown[]): Promise<unknown> {
  const answer: Envelope = await ipcRenderer.invoke(channel, ...args);
  if (!answer.ok) throw new Error(answer.message);
  return answer.value;
}

/** Each subscription has a function of its own, so that a callback given twice is called twice and undone one by one. */
function subscribe(channel: string, listener: Listener): () => void {
  const deliver = (_event: unknown, ...args: unknown[]) => listener(...args);
  ipcRenderer.on(channel, deliver);
  return () => {
    ipcRenderer.removeListener(channel, deliver);
  };
}
