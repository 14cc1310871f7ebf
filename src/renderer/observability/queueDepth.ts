/** Answers the depth of the deepest audio queue in milliseconds. */
type QueueDepthProvider = () => number;

let provider: QueueDepthProvider | null = null;

/** Set by whoever plays speech, for as long as it does. */
export function setQueueDepthProvider(next: QueueDepthProvider | null): void {
  provider = next;
}

/** -1 while nobody plays speech. */
export function queueDepthMs(): number {
  return provider?.() ?? -1;
}
