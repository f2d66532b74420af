import { onLeaving } from '../platform/onLeaving';
import { useStoreDispatch } from './hooks';

interface Change<Value> {
  /** What the server has, unless an earlier change is still on its way. */
  from: Value;
  to: Value;
  /** The signal ends the call when a newer one must go out at once: the older could arrive after that. */
  send: (value: Value, signal: AbortSignal) => Promise<unknown>;
  /** Shows again what the server has. */
  takeBack: (saved: Value) => void;
}

/** For each store, what is being saved: all parts of a screen share it. */
const wantedIn = new WeakMap<object, Map<string, unknown>>();

/**
 * Saves the changes of a setting one after the other, so that the newest arrives last. Changes made meanwhile are sent
 * as one; after a refusal they go back together. Resolves with what the server has once all is saved, and with nothing where
 * an earlier change sees to that.
 */
export function useSaveInTurn<Value>() {
  const dispatch = useStoreDispatch();
  return async (setting: string, { from, to, send, takeBack }: Change<Value>) => {
    const wanted = (wantedIn.get(dispatch) ?? new Map()) as Map<string, Value>;
    wantedIn.set(dispatch, wanted);
    const isSaving = wanted.has(setting);
    wanted.set(setting, to);
    if (isSaving) return undefined;

    let saved = from;
    let sent = to;
    const isOutdated = () => wanted.get(setting) !== sent;
    try {
      do {
        const value = wanted.get(setting) as Value;
        sent = value;
        const call = new AbortController();
        const saving = send(value, call.signal).then(() => {
          saved = value;
        });
        await unlessLeaving(saving, isOutdated);
        call.abort();
      } while (isOutdated());
      return saved;
    } catch {
      takeBack(saved);
      return undefined;
    } finally {
      wanted.delete(setting);
    }
  };
}

/** Waits for the answer, but not when people leave who want something else by now: that goes out at once. */
function unlessLeaving(answer: Promise<void>, isOutdated: () => boolean) {
  let stopListening = () => {};
  const leaving = new Promise<void>((resolve) => {
    stopListening = onLeaving(() => isOutdated() && resolve());
  });
  return Promise.race([answer, leaving]).finally(stopListening);
}
