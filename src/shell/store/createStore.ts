import { configureStore, createDynamicMiddleware, type Middleware } from '@reduxjs/toolkit';
import { apiCallEndMiddleware } from '../../core/store/apiCallEndMiddleware';
import { createApiErrorMiddleware } from '../../core/store/apiErrorMiddleware';
import { followApiLayers, getApiLayers } from '../../core/store/apiLayers';
import type { CallSession } from '../../core/store/callSession';
import type { RootState } from '../../core/store/rootState';
import { on401Listener } from './on401Listener';
import { persistenceMiddleware, restorePersisted } from './persistence';
import { createRootReducer } from './rootReducer';

/**
 * The store of one screen. It starts with the app state and with what earlier screens have stored. Its calls renew and
 * end the session, if there is one.
 */
export function createStore(app: RootState['app'], session?: CallSession) {
  const apiLayers = createDynamicMiddleware<RootState>();
  const reducer = createRootReducer();
  const store = configureStore({
    reducer,
    preloadedState: restorePersisted({ ...reducer(undefined, { type: '' }), app }),
    devTools: import.meta.env.DEV,
    // Some keys hold date objects. The first one sees an action first: a failed call passes the error handling before
    // the host is told.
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
    apiLayers.addMiddleware(...getApiLayers().flatMap(({ middleware }) => middleware ?? []));
  addMiddlewares();
  return {
    ...store,
    /** Takes in the API layers of screens that load later, until the returned function is called. */
    followApiLayers: () =>
      followApiLayers(() => {
        store.replaceReducer(createRootReducer());
        addMiddlewares();
      }),
  };
}
