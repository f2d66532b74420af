import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Provider } from 'react-redux';
import { useAppState } from '../../core/session/AppContext';
import { APP_BRIDGE_FROM_CONTEXT_ACTION } from './appReducer';
import { createStore } from './createStore';
import { RESET_ACTION } from './rootReducer';

interface StoreProviderProps {
  /** Empties the store when the screen goes away. */
  nonPersistent?: boolean;
  children: ReactNode;
}

export function StoreProvider({ nonPersistent = false, children }: StoreProviderProps) {
  const appState = useAppState();
  const [store] = useState(() => createStore(appState));

  useLayoutEffect(() => store.followApiLayers(), [store]);

  // Before the effects of the screen, which start its calls: these need the new session.
  useLayoutEffect(() => {
    store.dispatch({ type: APP_BRIDGE_FROM_CONTEXT_ACTION, payload: appState });
  }, [store, appState]);

  // Strict mode takes every screen away and puts it back at once: such a screen needs its data.
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
      queueMicrotask(() => {
        if (nonPersistent && !isShown.current) store.dispatch({ type: RESET_ACTION });
      });
    };
  }, [store, nonPersistent]);

  return <Provider store={store}>{children}</Provider>;
}
