/*
 * Holds the fixed company data that other records build on: one enterprise, three locations with
 * currency and time zone, and the work roles. The list of locations is built while the module
 * loads, by a helper that reads `enterprise`, so that constant and the two currencies must stand
 * above the list. people.ts looks up a person's location here by `businessId`.
 */
import type { Business } from '../../src/core/session/sessionRecords';

export const enterprise = {
  enterpriseId: 'ent-harborlane',
  name: 'harborlane',
  displayName: 'Harbor Lane Bakeries',
  logoUrl: '/tavrin/media/harbor-lane.svg',
};

const dollars = { currencyCode: 'USD', currencyLocale: 'en_US', currencySymbol: '$' };
const euros = { currencyCode: 'EUR', currencyLocale: 'de_DE', currencySymbol: '€' };

/** One location on each coast, and one whose week starts on Monday. `firstDayOfWeek` counts from 1 for Sunday. */
export const locations = [
  {
    ...location('loc-pier', 'Pier Street', 'Boston', 'MA', 'US', 'America/New_York', 1, dollars),
    lat: 42.3601,
    lng: -71.0589,
  },
  {
    ...location(
      'loc-sunset',
      'Sunset Avenue',
      'San Francisco',
      'CA',
      'US',
      'America/Los_Angeles',
      1,
      dollars,
    ),
    lat: 37.7749,
    lng: -122.4194,
  },
  {
    ...location('loc-rhein', 'Rheinufer', 'Köln', 'NW', 'DE', 'Europe/Berlin', 2, euros),
    lat: 50.9375,
    lng: 6.9603,
  },
] satisfies Business[];

/**
 * Fills in what the locations have in common; the caller adds the coordinates. As a function
 * declaration it can be called above the place where it stands.
 */
function location(
  businessId: string,
  displayName: string,
  city: string,
  state: string,
  country: string,
  timeZone: string,
  firstDayOfWeek: number,
  currency: Business['currency'],
) {
  // Every day from 1 to 7 ends at 22 * 60 = 1320 minutes, which is 22:00.
  return {
    businessId,
    name: businessId,
    displayName,
    parentName: enterprise.displayName,
    enterpriseId: enterprise.enterpriseId,
    locationType: 'Location',
    city,
    state,
    country,
    timeZone,
    firstDayOfWeek,
    currency,
    photoUrl: ['/tavrin/media/storefront.svg'],
    hours: [1, 2, 3, 4, 5, 6, 7].map((dayOfTheWeek) => ({ dayOfTheWeek, endMinutes: 22 * 60 })),
  };
}

/**
 * `allowTips` follows from `name`, not from `displayName`: false for "Baker", true for the other
 * three.
 */
export const workRoles = [
  { workerRoleInstanceId: 'role-baker', name: 'Baker', displayName: 'Baker', colorCode: '#F2A33A' },
  { workerRoleInstanceId: 'role-counter', name: 'Counter', displayName: 'Counter', colorCode: '#3A9BF2' },
  { workerRoleInstanceId: 'role-barista', name: 'Barista', displayName: 'Barista', colorCode: '#4CAF7A' },
  { workerRoleInstanceId: 'role-lead', name: 'ShiftLead', displayName: 'Shift lead', colorCode: '#9C6ADE' },
].map((role) => ({ ...role, allowTips: role.name !== 'Baker' }));
