import { buildSessionHeaders } from '../rest/sessionHeaders';
import { findLocationId } from '../session/findLocationId';
import type { RootState } from './rootState';

/** The headers of every request to the API, from the store key `app`. Streams add their own to them. */
export function buildAppHeaders(app: RootState['app']) {
  return buildSessionHeaders({ ...app, locationId: findLocationId(app) });
}
