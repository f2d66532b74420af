import type { ApiClient } from '../../../core/rest/ApiClient';
import { callPath } from '../../../core/rest/callPath';
import { readRecords } from '../../../core/rest/readRecords';
import type { Business } from '../../../core/session/sessionRecords';

export function fetchNearbyLocations(api: ApiClient, businessId: string) {
  return fetchLocations(api, callPath`business/${businessId}/nearByLocations`);
}

/** Where a worker may clock in. */
export function fetchWorkerLocations(api: ApiClient, workerId: string) {
  return fetchLocations(api, callPath`ta/timesheets/${workerId}/locations`);
}

/** The first locations of the worker who has signed in that match a text. */
export function searchMyLocations(api: ApiClient, search: string) {
  return fetchLocations(api, 'ta/timesheets/me/locations', { search: search.trim(), size: 14 });
}

async function fetchLocations(api: ApiClient, path: string, query?: Record<string, unknown>) {
  const { records } = await api.get<{ records?: Business[] }>(path, query);
  return readRecords(records);
}
