import { useSyncExternalStore } from 'react';

/** A value outside the store that lives as long as the app runs. Components read it with `useValue`. */
export function heldValue<T>(initial: T) {
  let value = initial;
  const listeners = new Set<() => void>();

  const get = () => value;
  const set = (next: T) => {
    value = next;
    listeners.forEach((listener) => listener());
    return value;
  };
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };
  const useValue = () => useSyncExternalStore(subscribe, get);
  /** For components that a change of other parts leaves as they are. */
  const usePart = <Part>(select: (held: T) => Part) =>
    useSyncExternalStore(subscribe, () => select(value));

  return { get, set, useValue, usePart };
}
