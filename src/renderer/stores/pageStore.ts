import { create } from "zustand";

/** What everyone may do with a page store: read it, follow it, and select from it in a component. */
export interface PageStore<T> {
  (): T;
  <U>(selector: (state: T) => U): U;
  getState(): T;
  getInitialState(): T;
  subscribe(listener: (state: T, previous: T) => void): () => void;
}

export type Patch<T> = (patch: Partial<T> | ((state: T) => Partial<T>)) => void;

/** A store and the one function that changes it. The module that makes the store keeps the second to itself. */
export function pageStore<T extends object>(initial: T): [store: PageStore<T>, patch: Patch<T>] {
  const store = create<T>()(() => initial);
  return [store, (patch) => store.setState(patch)];
}
