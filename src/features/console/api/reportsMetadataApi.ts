/*
 * Supplies the choices offered for the parameters of a report. The searches for workers and
 * locations gather their pages in one cache entry for each search text: pagedSearch settles the
 * key and when to fetch, buildSearch makes the call, and putPage finds the place of the new page.
 * Plain lists come from the local `list` helper, which needs only an address and, where there are
 * arguments, a mapping to parameters. No endpoint here provides tags.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';
import { asFreshText, type Fields, takeRecords } from './readAnswers';

interface PagedSearch {
  search: string;
  /** Counted from 0. */
  page?: number;
  /**
   * Must stay the same for all pages of one search, because putPage multiplies it by the page
   * number to find where a page begins.
   */
  size?: number;
}

interface PagedAnswer {
  _metadata?: unknown;
  records?: Fields[] | null;
}

/** One list for each text searched for, which grows page by page. */
const pagedSearch = {
  // Page and size are left out of the key, so pages 0 and 1 of a search for ann share one entry.
  // The endpoint name keeps the workers found for ann apart from the locations.
  serializeQueryArgs: ({ endpointName, queryArgs }: { endpointName: string; queryArgs: PagedSearch }) =>
    `${endpointName}_${queryArgs.search}`,
  // As all pages share a key, RTK Query would take page 1 for already loaded and never ask for it.
  // A changed argument therefore forces the call. The comparison is by identity, so a new object
  // with the same contents counts as changed.
  forceRefetch: ({ currentArg, previousArg }: { currentArg?: unknown; previousArg?: unknown }) =>
    currentArg !== previousArg,
};

/**
 * The defaults must equal those in putPage; otherwise a page asked for without a size would be put
 * in the wrong place.
 */
const buildSearch =
  (url: string) =>
  ({ search, page = 0, size = 20 }: PagedSearch) => ({ url, params: { searchString: search, page, size } });

/** A page that is loaded again replaces itself and those behind it. */
const putPage = (list: Fields[], found: Fields[], { page = 0, size = 20 }: PagedSearch) => [
  ...list.slice(0, page * size),
  ...found,
];

interface ReportParameters {
  record?: { dateRangeTypes?: unknown[] | null; valueSetFilters?: unknown[] | null } | null;
}

/** What a report can be asked for: people, places, pay periods. */
export const reportsMetadataApi = createApi({
  reducerPath: 'reportsMetadataApi',
  baseQuery: appBaseQuery,
  endpoints: (build) => {
    // Args is void unless a mapping says otherwise, so such endpoints are called without an
    // argument and send no parameters.
    const list = <Args = void>(url: string, toParams?: (args: Args) => Fields) =>
      build.query<Fields[], Args>({
        query: (args) => ({ url, params: toParams?.(args) }),
        transformResponse: takeRecords,
      });
    return {
      reportMetadataWorkersSearchPaginated: build.query<
        { metadata: unknown; workers: Fields[] },
        PagedSearch
      >({
        ...pagedSearch,
        query: buildSearch('/report-params/queryWorkers'),
        transformResponse: (answer: PagedAnswer) => ({
          metadata: answer._metadata,
          workers: takeRecords(answer),
        }),
        // `arg` is the search that has just been answered. With a size of 20, page 1 keeps the
        // first 20 workers, adds the found ones and drops what stood behind them; page 0 starts
        // the list anew. Pages must be loaded in order, since a skipped one leaves no gap. The
        // metadata is that of the latest page.
        merge: (list, found, { arg }) => ({ ...found, workers: putPage(list.workers, found.workers, arg) }),
      }),
      reportMetadataLocationsSearchPaginated: build.query<
        { metadata: unknown; locations: Fields[] },
        PagedSearch
      >({
        ...pagedSearch,
        query: buildSearch('/report-params/queryLocations'),
        transformResponse: (answer: PagedAnswer) => ({
          metadata: answer._metadata,
          locations: takeRecords(answer),
        }),
        merge: (list, found, { arg }) => ({
          ...found,
          locations: putPage(list.locations, found.locations, arg),
        }),
      }),
      reportMetadataCitiesSearch: list('/report-params/queryCities', (searchString: string) => ({
        searchString,
      })),
      reportMetadataStates: list('/metadata/queryState', (countryCode: string | undefined) => ({
        countryCode: countryCode ?? '',
      })),
      reportMetadataStatesAll: list('/report-params/queryStates'),
      reportMetadataCountries: list('/report-params/queryCountries'),
      reportMetadataDateRangeTypes: build.query<unknown[], { reportId: string }>({
        query: ({ reportId }) => ({ url: '/report-params/getReportParamMeta', params: { reportId } }),
        // The server may send no record, or a record without this list; both give an empty list.
        transformResponse: ({ record }: ReportParameters) => record?.dateRangeTypes ?? [],
      }),
      reportMetadataQueryFilters: build.query<unknown[], { reportId: string }>({
        // Asks the same address as the date range types do. Each of the two endpoints caches its
        // own part of the answer, so using both makes two calls.
        query: ({ reportId }) => ({ url: '/report-params/getReportParamMeta', params: { reportId } }),
        // Drops empty entries, so [null, filter] gives [filter] and callers need not check each
        // one.
        transformResponse: ({ record }: ReportParameters) => (record?.valueSetFilters ?? []).filter(Boolean),
      }),
      reportMetadataPayPeriodOptions: list('/report-params/getPayPeriodOptions'),
      reportMetadataPayGroupOptions: list('ta/payPeriods/payGroups'),
      reportMetadataPayPeriods: list('/report-params/getPayPeriods', (query: Fields) => query),
      ReportMetadataPayGroups: list('/ta/payPeriods/getPayPeriodByGroup', (query: Fields) => query),
      reportMetadataFirstDayOfWeeks: list('/report-params/getDistinctFirstDayOfWeeks'),
      reportMetadataDimensionAttributes: list('/reportMetadata/dimensionAttributes'),
      downloadReportMetadataDataDictionaries: build.query<string, void>({
        query: () => ({ url: '/reportMetadata/data-dictionaries', ...asFreshText }),
      }),
    };
  },
});
joinStore(reportsMetadataApi);
