/*
 * Watches the actions on their way to the reducers. When an action's meta carries what the base
 * query noted of its request, a record with masked headers and bodies goes to the host as an
 * event. The action itself is passed on unchanged.
 */
import type { Middleware } from '@reduxjs/toolkit';
import { dispatchIntegrationEvent } from '../bridge/bridge';
import { INTEGRATION_EVENTS } from '../bridge/integrationEvents';
import type { ApiCallEndRecord } from '../rest/apiRecords';
import { maskSecrets, maskSecretsInUrl } from '../rest/maskSecrets';
import type { AppCallMeta } from './appBaseQuery';
import type { RootState } from './rootState';

interface CallEndAction {
  payload?: unknown;
  meta?: { baseQueryMeta?: AppCallMeta };
}

/** Tells the host of every finished call of an API layer, before the store takes in its result. */
export const apiCallEndMiddleware: Middleware<object, RootState> =
  ({ getState }) =>
  (next) =>
  (action) => {
    const { meta, payload } = action as CallEndAction;
    // Pending and plain actions have no such meta and pass straight through.
    if (meta?.baseQueryMeta) {
      // A failure while building or sending the record is only logged: otherwise `next` wouldn't
      // run and the store would miss the result.
      try {
        const record = buildRecord(meta.baseQueryMeta, payload, getState().app);
        dispatchIntegrationEvent(INTEGRATION_EVENTS.global.onApiCallEnd, record);
      } catch (error) {
        console.error('onApiCallEnd failed', error);
      }
    }
    return next(action);
  };

function buildRecord(
  { request, response, body }: AppCallMeta,
  responseBody: unknown,
  { sessionId, locationId, enterpriseId, apiPath }: RootState['app'],
): ApiCallEndRecord {
  return {
    url: maskSecretsInUrl(request.url),
    response,
    responseBody: maskSecrets(responseBody),
    headers: maskSecrets(Object.fromEntries(request.headers)),
    sessionId,
    locationId,
    enterpriseId,
    ...(body ? { body: JSON.stringify(maskSecrets(body)) } : {}),
    apiPath,
  };
}
