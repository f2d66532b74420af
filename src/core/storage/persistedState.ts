import { appKeyValueStore } from './keyValueStores';

interface StoredFields {
  /** The name of the sign-in that they belong to. */
  signIn: string;
  fields: object;
}

/**
 * What earlier screens of the same sign-in have left of a store key: some of its fields. Those that no longer have the form of
 * the initial ones are left out.
 */
export function readPersisted<Fields extends object>(
  key: string,
  initial: Fields,
  signIn: string,
): Partial<Fields> {
  const stored = appKeyValueStore.get<Partial<StoredFields>>(entryOf(key));
  const own = stored?.signIn === signIn ? stored.fields : undefined;
  const fitting = Object.entries(own ?? {}).filter(([name, value]) =>
    hasFormOf(initial[name as keyof Fields], value),
  );
  return Object.fromEntries(fitting) as Partial<Fields>;
}

export const writePersisted = (key: string, fields: object, signIn: string) =>
  appKeyValueStore.set(entryOf(key), { signIn, fields } satisfies StoredFields);

export const removePersisted = (key: string) => appKeyValueStore.remove(entryOf(key));

const entryOf = (key: string) => `store:${key}`;

function hasFormOf(initial: unknown, value: unknown): boolean {
  if (!isRecord(initial)) return typeof value === typeof initial;
  return isRecord(value) && Object.entries(initial).every(([name, field]) => hasFormOf(field, value[name]));
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
