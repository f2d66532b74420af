import type { Middleware, Reducer, UnknownAction } from '@reduxjs/toolkit';
import { runLater } from '../../core/platform/runLater';
import { readPersisted, removePersisted, writePersisted } from '../../core/store/persistedState';
import { PURGE_ACTION, RESET_ACTION } from './storeActions';

/** What the next screen finds again: fields by store key. */
const PERSISTED_FIELDS: Record<string, string[]> = {
  feed: ['filter'],
  chatCopilot: ['topics'],
  formulaExplain: ['topic', 'copilotSessionId'],
};
const PERSISTED_KEYS = Object.keys(PERSISTED_FIELDS);
/** Changes wait for so long, to be written together: an answer of the assistant changes its key with every line. */
const WRITE_DELAY_MS = 200;

type Slices = Record<string, Record<string, unknown> | undefined>;

/** The reducer of a key that begins with what this sign-in has stored in place of the initial values. */
export function restorePersisted<State extends object>(
  key: string,
  reducer: Reducer<State>,
  sessionId?: string,
): Reducer<State> {
  if (!PERSISTED_FIELDS[key]) return reducer;
  return (state, action) => {
    const next = reducer(state, action);
    return state || action.type === RESET_ACTION ? next : { ...next, ...readPersisted(key, next, sessionId) };
  };
}

/**
 * Stores the persisted fields when they change, except by a reset: that is for the store alone. After a purge nothing
 * is stored any more: what still arrives belongs to somebody who is gone.
 */
export const persistenceMiddleware: Middleware = ({ getState }) => {
  const changedKeys = new Set<string>();
  let callOff: (() => void) | undefined;
  let isPurged = false;

  function write() {
    callOff?.();
    callOff = undefined;
    const { sessionId } = getState().app;
    for (const key of changedKeys) writePersisted(key, pickPersisted(getState(), key), sessionId);
    changedKeys.clear();
  }

  function noteChanges(before: Slices, after: Slices) {
    const isChanged = (key: string) =>
      PERSISTED_FIELDS[key]?.some((field) => before[key]?.[field] !== after[key]?.[field]);
    for (const key of PERSISTED_KEYS.filter(isChanged)) changedKeys.add(key);
    if (changedKeys.size) callOff ??= runLater(write, WRITE_DELAY_MS);
  }

  return (next) => (action) => {
    const { type } = action as UnknownAction;
    if (type === RESET_ACTION) write();
    const before = getState();
    const result = next(action);
    if (type === PURGE_ACTION) {
      isPurged = true;
      changedKeys.clear();
      for (const key of PERSISTED_KEYS) removePersisted(key, getState().app.sessionId);
    } else if (type !== RESET_ACTION && !isPurged) {
      noteChanges(before, getState());
    }
    return result;
  };
};

function pickPersisted(slices: Slices, key: string) {
  return Object.fromEntries((PERSISTED_FIELDS[key] ?? []).map((field) => [field, slices[key]?.[field]]));
}
