import { appKeyValueStore } from './keyValueStores';

/**
 * What earlier screens have left of a store key: some of its fields. Those that no longer have the form of the initial
 * ones are left out.
 */
export function readPersisted<Fields extends object>(key: string, initial: Fields): Partial<Fields> {
  const stored = appKeyValueStore.get<Partial<Fields>>(entryOf(key));
  const fitting = Object.entries(stored ?? {}).filter(([name, value]) =>
    hasFormOf(initial[name as keyof Fields], value),
  );
  return Object.fromEntries(fitting) as Partial<Fields>;
}

export const writePersisted = (key: string, fields: object) => appKeyValueStore.set(entryOf(key), fields);

export const removePersisted = (key: string) => appKeyValueStore.remove(entryOf(key));

const entryOf = (key: string) => `store:${key}`;

function hasFormOf(initial: unknown, value: unknown): boolean {
  if (!isRecord(initial)) return typeof value === typeof initial;
  return isRecord(value) && Object.entries(initial).every(([name, field]) => hasFormOf(field, value[name]));
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
