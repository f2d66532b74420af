import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { INTEGRATION_EVENTS } from '../../core/bridge/integrationEvents';
import { useIsShown } from '../../core/platform/useIsShown';
import type { Session } from '../../core/session/createSession';
import { APP_BRIDGE_FROM_CONTEXT_ACTION } from './appReducer';
import { createStore } from './createStore';
import { RESET_ACTION } from './storeActions';

interface StoreProviderProps {
  session: Session;
  /** Empties the store when the screen goes away. */
  nonPersistent?: boolean;
  children: ReactNode;
}

export function StoreProvider({ session, nonPersistent = false, children }: StoreProviderProps) {
  const [store] = useState(() => createStore(session.getState(), session.calls));

  useLayoutEffect(() => store.followStoreLayers(), [store]);

  // Not with the next drawing: a call that is made right after a change of session must go out in the new one.
  useLayoutEffect(() => {
    const follow = () =>
      store.dispatch({ type: APP_BRIDGE_FROM_CONTEXT_ACTION, payload: session.getState() });
    follow();
    return session.subscribe(follow);
  }, [store, session]);

  // `capture`, to hear of the session's end before the host does. That may take this screen down at once, and the next
  // person must not find what it has stored.
  useLayoutEffect(() => {
    const { on401 } = INTEGRATION_EVENTS.global;
    const controller = new AbortController();
    const { signal } = controller;
    document.addEventListener(on401, () => store.dispatch({ type: on401 }), { capture: true, signal });
    return () => controller.abort();
  }, [store]);

  // Strict mode takes every screen away and puts it back at once: such a screen needs its data.
  const isShown = useIsShown();
  useEffect(
    () => () => {
      queueMicrotask(() => {
        if (nonPersistent && !isShown()) store.dispatch({ type: RESET_ACTION });
      });
    },
    [store, nonPersistent, isShown],
  );

  return <Provider store={store}>{children}</Provider>;
}
