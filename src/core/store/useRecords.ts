import { useMemo, useSyncExternalStore } from 'react';
import { shallowEqual, useStore } from 'react-redux';
import type { RootState } from './rootState';

/** Reads the records of one kind from the store, by their ids. Define it outside the component. */
type ReadRecords<Item> = (state: RootState) => Record<string, Item | undefined>;

type Store = ReturnType<typeof useStore<RootState>>;

/**
 * These records, without those that the store hasn't got. A component is drawn again only when its own records change:
 * with a selector, each of hundreds of cards would look at every change in the store. Pass ids that stay the same
 * array.
 */
export function useRecords<Item>(read: ReadRecords<Item>, ids: readonly string[]) {
  const store = useStore<RootState>();
  const [follow, getRecords] = useMemo(() => {
    let records: Item[] = [];
    return [
      (listener: () => void) => followRecords(store, read, ids, listener),
      () => {
        const known = read(store.getState());
        const newest = ids.flatMap((id) => known[id] ?? []);
        if (!shallowEqual(records, newest)) records = newest;
        return records;
      },
    ] as const;
  }, [store, read, ids]);
  return useSyncExternalStore(follow, getRecords);
}

/** One record, as `useRecords` gives several. */
export const useRecord = <Item>(read: ReadRecords<Item>, id: string) =>
  useRecords(
    read,
    useMemo(() => [id], [id]),
  )[0];

type Listeners = Map<string, Set<() => void>>;

const followed = new WeakMap<Store, Map<ReadRecords<unknown>, Listeners>>();

function followRecords(
  store: Store,
  read: ReadRecords<unknown>,
  ids: readonly string[],
  listener: () => void,
) {
  const kinds = followed.get(store) ?? new Map<ReadRecords<unknown>, Listeners>();
  followed.set(store, kinds);
  const listeners = kinds.get(read) ?? watchRecords(store, read);
  kinds.set(read, listeners);
  for (const id of ids) listeners.set(id, (listeners.get(id) ?? new Set()).add(listener));
  return () => {
    for (const id of ids) listeners.get(id)?.delete(listener);
  };
}

/** Tells the listeners of a record when it changes. Never unsubscribes: it lives as long as the store. */
function watchRecords(store: Store, read: ReadRecords<unknown>) {
  const listeners: Listeners = new Map();
  let known = read(store.getState());
  store.subscribe(() => {
    const before = known;
    known = read(store.getState());
    if (known === before) return;
    for (const [id, group] of listeners) {
      if (known[id] !== before[id]) for (const tell of group) tell();
    }
  });
  return listeners;
}
