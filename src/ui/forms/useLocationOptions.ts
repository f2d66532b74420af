import { useCallback } from 'react';
import type { ApiClient } from '../../core/rest/ApiClient';
import { readRecords } from '../../core/rest/readRecords';
import { useAppContext } from '../../core/session/AppContext';
import { appKeyValueStore2 } from '../../core/storage/keyValueStores';

/** Stands in address forms until somebody chooses another. */
export const getDefaultCountryCode = () => 'US';

export type LocationSet = 'country' | 'state';

/** `value` is the code: "US", "NY". */
export interface LocationOption {
  label: string;
  value: string;
}

interface LocationRecord {
  name?: string | null;
  code: string;
}

type StatesByCountry = Record<string, LocationRecord[]>;

/**
 * Loads the countries, or the states of a country, for somebody who has not signed in. What has arrived once
 * serves all screens of the page. Fails when the request does.
 */
export function useLocationOptions() {
  const { quietApi } = useAppContext();
  return useCallback(
    async (set: LocationSet, countryCode?: string) => {
      if (set === 'country') return toOptions(await loadCountries(quietApi));
      return countryCode ? toOptions(await loadStates(quietApi, countryCode)) : [];
    },
    [quietApi],
  );
}

async function loadCountries(api: ApiClient) {
  const known = appKeyValueStore2.get<LocationRecord[]>('allCountries');
  if (known?.length) return known;
  const records = await getRecords(api, 'metadata/queryCountries');
  appKeyValueStore2.set('allCountries', records);
  return records;
}

async function loadStates(api: ApiClient, countryCode: string) {
  const readKnown = () => appKeyValueStore2.get<StatesByCountry>('allStates') ?? {};
  const known = readKnown()[countryCode];
  if (known?.length) return known;
  const records = await getRecords(api, 'metadata/queryStates', countryCode);
  // Read again: the states of another country may have arrived meanwhile.
  appKeyValueStore2.set('allStates', { ...readKnown(), [countryCode]: records });
  return records;
}

/** As `useLocationOptions`, but with the endpoints for somebody who has signed in, and always anew. */
export async function loadSessionLocationOptions(api: ApiClient, set: LocationSet, countryCode?: string) {
  if (set === 'country') return toOptions(await getRecords(api, 'metadata/queryAllCountries'));
  return countryCode ? toOptions(await getRecords(api, 'metadata/queryState', countryCode)) : [];
}

async function getRecords(api: ApiClient, path: string, countryCode?: string) {
  const { records } = await api.get<{ records?: LocationRecord[] }>(
    path,
    countryCode ? { countryCode } : undefined,
  );
  return readRecords(records).filter(({ code }) => code);
}

function toOptions(records: LocationRecord[]): LocationOption[] {
  return records
    .map(({ name, code }) => ({ label: name ?? code, value: code }))
    .sort((a, b) => a.label.localeCompare(b.label));
}
