import { useCallback, useEffect, useRef, useState } from 'react';
import { listenToEvents } from '../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../core/bridge/integrationEvents';
import { useAppContext } from '../../core/session/AppContext';
import { SESSION_ENDED } from '../../core/session/appErrors';
import { openDraft } from '../../core/storage/openDraft';
import { fitDraft } from './fitDraft';
import { isDeepEqual } from './isDeepEqual';
import { useKeepInView } from './useKeepInView';

/**
 * Gives the draft that the same person has left under this name, as it was at the start, and the function that stores
 * each change of it, or deletes it when called without a value. A draft outlives a reload and an ended session. It goes
 * when somebody leaves the field, unless `isKept`. `empty` is what the field holds without a draft: a stored one that
 * no longer fits that is dropped. Never for passwords or codes.
 */
export function useDraft<Value>(name: string, empty: Value, isKept = false) {
  const { getAppState } = useAppContext();
  const [store] = useState(() => openDraft(name, getAppState().profile?.memberId));
  const [draft] = useState(() => fitDraft(store.read(), empty));
  const latest = useRef(draft);
  const [isFilled] = useState(() => ({
    get current() {
      return latest.current !== undefined && !isDeepEqual(latest.current, empty);
    },
  }));
  useKeepInView(isFilled);
  const keep = useCallback(
    (value?: Value) => {
      latest.current = value;
      store.write(value);
    },
    [store],
  );

  useEffect(() => {
    if (isKept) return;
    store.write(latest.current);
    const life = new AbortController();
    const goOn = () => store.write(latest.current);
    const stopListening = listenToEvents({
      // Who closes the screen after this answer doesn't want the draft back. Who touches the screen again has stayed.
      [INTEGRATION_EVENTS.global.unmount]: () => {
        store.write();
        for (const use of ['pointerdown', 'keydown']) {
          document.addEventListener(use, goOn, { once: true, signal: life.signal });
        }
      },
    });
    return () => {
      stopListening();
      life.abort();
      store.write(getAppState().appError === SESSION_ENDED ? latest.current : undefined);
    };
  }, [store, isKept, getAppState]);

  return [draft, keep] as const;
}
