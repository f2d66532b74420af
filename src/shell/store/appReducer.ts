import type { UnknownAction } from '@reduxjs/toolkit';
import type { RootState } from '../../core/store/rootState';

export const APP_BRIDGE_FROM_CONTEXT_ACTION = 'APP_BRIDGE_FROM_CONTEXT_ACTION';

const initialState: RootState['app'] = {};

/** Follows the screen's app state, for store code that needs the session. */
export function appReducer(state = initialState, { type, payload }: UnknownAction): RootState['app'] {
  return type === APP_BRIDGE_FROM_CONTEXT_ACTION ? (payload as RootState['app']) : state;
}
