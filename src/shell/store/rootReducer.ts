import { combineReducers, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import { getStoreLayers } from '../../core/store/joinStore';
import type { RootState } from '../../core/store/rootState';
import { appReducer } from './appReducer';
import { restorePersisted } from './persistence';
import { RESET_ACTION } from './storeActions';

/** The app state, and all that has joined so far. It begins with what this session's person has stored. */
export function createRootReducer(sessionId?: string) {
  const joined = getStoreLayers().map(({ reducerPath, reducer }) => [
    reducerPath,
    restorePersisted(reducerPath, reducer, sessionId),
  ]);
  const combined = combineReducers({
    app: appReducer,
    ...Object.fromEntries(joined),
  }) as unknown as Reducer<RootState>;
  return (state: RootState | undefined, action: UnknownAction) =>
    combined(action.type === RESET_ACTION ? undefined : state, action);
}
