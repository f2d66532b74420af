import { configureStore, createDynamicMiddleware, type Middleware } from '@reduxjs/toolkit';
import { apiCallEndMiddleware } from '../../core/store/apiCallEndMiddleware';
import { createApiErrorMiddleware } from '../../core/store/apiErrorMiddleware';
import type { CallSession } from '../../core/store/callSession';
import { followStoreLayers, getStoreLayers } from '../../core/store/joinStore';
import type { RootState } from '../../core/store/rootState';
import { on401Listener } from './on401Listener';
import { persistenceMiddleware } from './persistence';
import { createRootReducer } from './rootReducer';

/**
 * The store of one screen. It starts with the app state and with what earlier screens have stored. Its calls renew and
 * end the session, if there is one.
 */
export function createStore(app: RootState['app'], session?: CallSession) {
  const apiLayers = createDynamicMiddleware<RootState>();
  const store = configureStore({
    reducer: createRootReducer(app.sessionId),
    preloadedState: { app },
    devTools: import.meta.env.DEV,
    // No check for what can be serialised: some keys hold date objects. The order counts: a failed call passes the
    // error handling before the host is told.
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ serializableCheck: false, thunk: { extraArgument: session } }).concat(
        persistenceMiddleware,
        apiLayers.middleware as Middleware,
        on401Listener,
        createApiErrorMiddleware(session),
        apiCallEndMiddleware,
      ),
  });
  const addMiddlewares = () =>
    apiLayers.addMiddleware(...getStoreLayers().flatMap(({ middleware }) => middleware ?? []));
  addMiddlewares();
  return {
    ...store,
    /** Takes in what joins with screens that load later, until the returned function is called. */
    followStoreLayers: () =>
      followStoreLayers(() => {
        store.replaceReducer(createRootReducer(store.getState().app.sessionId));
        addMiddlewares();
      }),
  };
}
