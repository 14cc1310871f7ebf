import type { Api, Members } from "../../common/bridges";
import type { Events } from "../../common/ipcContract";

type Listener = (...args: unknown[]) => void;

/** A page's bridge to nobody: it answers what it is given, notes what the page reports, and can tell the page things. */
export function fakeBridge<M extends Members>(members: M, answers: Partial<Api<M>> = {}) {
  const reports: unknown[][] = [];
  const listeners = new Map<string, Set<Listener>>();

  function build(name: string, { kind, channel }: Members[string]) {
    if (kind === "request") return async () => undefined;
    if (kind !== "event") return (...args: unknown[]) => void reports.push([name, ...args]);
    const own = new Set<Listener>();
    listeners.set(channel, own);
    return (listener: Listener) => {
      own.add(listener);
      return () => own.delete(listener);
    };
  }

  const built = Object.fromEntries(Object.entries(members).map(([name, member]) => [name, build(name, member)]));
  return {
    api: { ...built, ...answers } as Api<M>,
    /** The name of each bridge function called, with its arguments. */
    reports,
    tell<C extends keyof Events>(channel: C, ...args: Parameters<Events[C]>) {
      for (const listener of listeners.get(channel) ?? []) listener(...args);
    },
  };
}
