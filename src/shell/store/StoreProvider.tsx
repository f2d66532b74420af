import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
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

  // Before the effects of the screen, which start its calls: these need the new session.
  useLayoutEffect(() => {
    store.dispatch({ type: APP_BRIDGE_FROM_CONTEXT_ACTION, payload: appState });
  }, [store, appState]);

  useEffect(() => {
    if (!nonPersistent) return undefined;
    return () => {
      store.dispatch({ type: RESET_ACTION });
    };
  }, [store, nonPersistent]);

  return <Provider store={store}>{children}</Provider>;
}
