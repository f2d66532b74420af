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

interface Saving<Value> {
  wanted: Value;
  /** Sends what is wanted by now, without waiting for the answer to an older change. */
  hurry: () => void;
}

/** For each store, what is being saved: all parts of a screen share it. */
const savingIn = new WeakMap<object, Map<string, unknown>>();

/**
 * Saves the changes of a setting one after the other, so that the newest arrives last. Changes made meanwhile are sent
 * as one; after a refusal they go back together. Resolves with what the server has once all is saved, and with nothing where
 * an earlier change sees to that.
 */
export function useSaveInTurn<Value>() {
  const dispatch = useStoreDispatch();
  return async (setting: string, { from, to, send, takeBack }: Change<Value>) => {
    const settings = (savingIn.get(dispatch) ?? new Map()) as Map<string, Saving<Value>>;
    savingIn.set(dispatch, settings);
    const earlier = settings.get(setting);
    if (earlier) {
      earlier.wanted = to;
      onLeaving(() => earlier.hurry());
      return undefined;
    }

    const saving: Saving<Value> = { wanted: to, hurry: () => {} };
    settings.set(setting, saving);
    let saved = from;
    let sent = to;
    try {
      do {
        const value = saving.wanted;
        sent = value;
        const call = new AbortController();
        const answer = send(value, call.signal).then(() => {
          saved = value;
        });
        const hurried = new Promise<void>((resolve) => {
          saving.hurry = () => saving.wanted !== value && resolve();
        });
        await Promise.race([answer, hurried]);
        call.abort();
      } while (saving.wanted !== sent);
      return saved;
    } catch {
      takeBack(saved);
      return undefined;
    } finally {
      settings.delete(setting);
    }
  };
}
