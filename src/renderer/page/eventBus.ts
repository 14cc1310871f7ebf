type Listener = (payload?: unknown) => void;

/** Tells the page's parts what happened without their knowing each other. An exception in a listener reaches the emitter. */
export class EventBus {
  private readonly listeners = new Map<string, readonly Listener[]>();

  on(event: string, listener: Listener): void {
    this.listeners.set(event, [...(this.listeners.get(event) ?? []), listener]);
  }

  /** Removes every registration of the listener. */
  off(event: string, listener: Listener): void {
    const registered = this.listeners.get(event);
    if (registered)
      this.listeners.set(
        event,
        registered.filter((other) => other !== listener),
      );
  }

  /** Calls the listeners as they stood when the emission began. */
  emit(event: string, payload?: unknown): void {
    for (const listener of this.listeners.get(event) ?? []) listener(payload);
  }
}

export const eventBus = new EventBus();
