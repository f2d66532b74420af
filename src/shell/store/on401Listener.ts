import type { Middleware, UnknownAction } from '@reduxjs/toolkit';
import { INTEGRATION_EVENTS } from '../../core/bridge/integrationEvents';
import { PURGE_ACTION } from './storeActions';

/** When the session has ended, whoever signs in next must not find the chat or the filters of the last one. */
export const on401Listener: Middleware =
  ({ dispatch }) =>
  (next) =>
  (action) => {
    const result = next(action);
    if ((action as UnknownAction).type === INTEGRATION_EVENTS.global.on401) {
      dispatch({ type: 'chatCopilot/clearChat' });
      dispatch({ type: PURGE_ACTION });
    }
    return result;
  };
