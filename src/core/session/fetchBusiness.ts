import type { ApiClient } from '../rest/ApiClient';
import { callPath } from '../rest/callPath';
import { readRecord } from '../rest/readRecords';
import type { AppState, Business } from './sessionRecords';

/** The path of a location's record. There is none when the host has passed that record with the location itself. */
export function findBusinessPath({ relyOnPassedSetup, business, locationId }: AppState, businessId: string) {
  const isComplete = (business?.firstDayOfWeek ?? -1) >= 0;
  const isPassed = relyOnPassedSetup && isComplete && businessId === (business?.businessId ?? locationId);
  return isPassed ? undefined : callPath`business/getBusiness/${businessId}`;
}

export async function fetchBusiness(api: ApiClient, path: string) {
  const business = await api.get<Business | undefined>(path);
  if (!business?.businessId) throw new Error('The answer holds no business');
  return readRecord(business, { hours: [] });
}
