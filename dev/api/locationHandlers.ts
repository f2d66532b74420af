/*
 * Answers lookups of countries and of a country's states from two fixed tables, so it has no use
 * for the records that a handler set is given. Both tables go through `list`, which gives the
 * answers their common shape.
 */
import { HttpResponse } from 'msw';
import { type HandlerSet, rest } from './rest';

const COUNTRIES = { US: 'United States', CA: 'Canada', IE: 'Ireland', SG: 'Singapore' };

const STATES: Record<string, Record<string, string>> = {
  US: { NY: 'New York', CA: 'California', TX: 'Texas', WA: 'Washington' },
  CA: { ON: 'Ontario', QC: 'Québec' },
  IE: { C: 'Cork', D: 'Dublin' },
};

/** Countries and their states, for somebody who has signed in and for somebody who hasn't. */
export const locationHandlers: HandlerSet = () => [
  ...['metadata/queryCountries', 'metadata/queryAllCountries'].map((path) =>
    rest.get(path, () => HttpResponse.json(list(COUNTRIES))),
  ),
  ...['metadata/queryStates', 'metadata/queryState'].map((path) =>
    rest.get(path, ({ request }) => {
      // Without `countryCode`, or for a country that has no entry in `STATES`, such as SG, the
      // answer is an empty list and not a refusal.
      const country = new URL(request.url).searchParams.get('countryCode') ?? '';
      return HttpResponse.json(list(STATES[country] ?? {}));
    }),
  ),
];

function list(names: Record<string, string>) {
  return { records: Object.entries(names).map(([code, name]) => ({ code, name })) };
}
