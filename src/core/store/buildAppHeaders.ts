import { buildSessionHeaders } from '../rest/sessionHeaders';
import type { RootState } from './rootState';

/** The headers of every request to the API, from the store key `app`. Streams add their own to them. */
export function buildAppHeaders(app: RootState['app']) {
  return buildSessionHeaders({ ...app, locationId: app.business?.businessId ?? app.locationId });
}
