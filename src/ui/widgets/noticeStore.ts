import { useSyncExternalStore } from 'react';

/** Holds the one notice that a host draws. It can be changed from any code, inside a screen or not. */
export function createNoticeStore<Notice>() {
  let current: Notice | null = null;
  const listeners = new Set<() => void>();

  const get = () => current;
  const set = (notice: Notice | null) => {
    current = notice;
    for (const listener of listeners) listener();
  };
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  };

  return { get, set, useNotice: () => useSyncExternalStore(subscribe, get) };
}
