import { forgetOfSignIn, keepForSignIn, readOfSignIn } from '../session/signInStore';

/**
 * The fields of a slice that earlier screens of the same sign-in have stored. A field whose form is no longer that of
 * its initial value is left out.
 */
export function readPersisted<Fields extends object>(
  key: string,
  initial: Fields,
  sessionId?: string,
): Partial<Fields> {
  const stored = readOfSignIn<Partial<Fields>>(entryOf(key), sessionId);
  const fitting = Object.entries(stored ?? {}).filter(([name, value]) =>
    hasFormOf(initial[name as keyof Fields], value),
  );
  return Object.fromEntries(fitting) as Partial<Fields>;
}

export const writePersisted = (key: string, fields: object, sessionId?: string) =>
  keepForSignIn(entryOf(key), fields, sessionId);

export const removePersisted = (key: string, sessionId?: string) => forgetOfSignIn(entryOf(key), sessionId);

const entryOf = (key: string) => `store:${key}`;

function hasFormOf(initial: unknown, value: unknown): boolean {
  if (!isRecord(initial)) return typeof value === typeof initial;
  return isRecord(value) && Object.entries(initial).every(([name, field]) => hasFormOf(field, value[name]));
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
