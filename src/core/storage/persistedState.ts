import { appKeyValueStore } from './keyValueStores';

/** What earlier screens have left of a store key: some of its fields. */
export const readPersisted = <Fields extends object>(key: string) =>
  appKeyValueStore.get<Fields>(entryOf(key));

export const writePersisted = (key: string, fields: object) => appKeyValueStore.set(entryOf(key), fields);

export const removePersisted = (key: string) => appKeyValueStore.remove(entryOf(key));

const entryOf = (key: string) => `store:${key}`;
