import { useSyncExternalStore } from 'react';
import type { StoreReport } from './watchStore';

let latest: StoreReport | undefined;
const listeners = new Set<() => void>();

// From the start, also while no panel shows it: a store reports only when it changes.
window.receiveStore = (report) => {
  latest = report;
  for (const listener of listeners) listener();
};

/** The store of the open page, until the next page begins. */
export function useStoreReport() {
  return useSyncExternalStore(subscribe, () => latest);
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}
