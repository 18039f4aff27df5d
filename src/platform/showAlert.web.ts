import type { AlertButton, AlertOptions } from './showAlert';

export interface OpenAlert {
  id: number;
  title: string;
  message?: string;
  buttons: AlertButton[];
  options: AlertOptions;
}

// The toolkit's own alert does nothing in a browser: AlertHost draws these, one after the other.
let queue: readonly OpenAlert[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

function setQueue(next: readonly OpenAlert[]): void {
  queue = next;
  for (const listener of listeners) listener();
}

export const alertQueue = {
  get: () => queue,
  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  close: (id: number) => setQueue(queue.filter((alert) => alert.id !== id)),
};

export const showAlert: typeof import('./showAlert').showAlert = (title, message, buttons, options = {}) => {
  lastId += 1;
  setQueue([...queue, { id: lastId, title, message, buttons: buttons?.length ? buttons : [{ text: 'OK' }], options }]);
};
