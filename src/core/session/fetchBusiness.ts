import type { ApiClient } from '../rest/ApiClient';
import { callPath } from '../rest/callPath';
import { readNumbers, readRecords } from '../rest/readRecords';
import { findLocationId } from './findLocationId';
import type { AppState, Business } from './sessionRecords';

/** Whether the host has passed the record of this location, so that nobody has to ask for it. */
export function isBusinessPassed(state: AppState, businessId: string) {
  const isComplete = (state.business?.firstDayOfWeek ?? -1) >= 0;
  return state.relyOnPassedSetup && isComplete && businessId === findLocationId(state);
}

export const buildBusinessPath = (businessId: string) => callPath`business/getBusiness/${businessId}`;

/** The record of a location. Fails when the answer holds none. */
export async function fetchBusiness(api: ApiClient, businessId: string) {
  const business = await api.get<Business | undefined>(buildBusinessPath(businessId));
  if (!business?.businessId) throw new Error('The answer holds no business');
  const hours = readRecords(business.hours).map((day) => readNumbers(day, 'dayOfTheWeek', 'endMinutes'));
  return { ...business, hours };
}
