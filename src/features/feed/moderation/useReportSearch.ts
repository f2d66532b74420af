/*
 * Holds the moderation search and runs it once 800 ms have passed without a change. A new search
 * stops the timer and the calls of the one before. An answer puts its page in the store, its keys
 * in `seen` and its search in `answeredSearch`. When the view is seen again, an answered search
 * runs once more without touching the status. `seen` is what lets loadReports find reports that
 * moved up to a page already shown.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { useSeenAgain } from '../../../core/platform/useSeenAgain';
import { type StoreDispatch, useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import { moderationApi } from '../api/moderationApi';
import type { ReportFilters } from '../api/reportRecords';
import { refreshReports, selectModeration, setReportsPage } from '../state/moderationSlice';
import { loadReports } from './loadReports';
import { DEFAULT_MODERATION_SORT, type ModerationSort } from './sortReports';

const WAIT_MS = 800;
export const PAGE_SIZE = 20;

export const PENDING_ONLY: ReportFilters = { statuses: ['Open'], actionSources: [], types: [] };

interface Search {
  /** From 0. */
  page: number;
  searchText: string;
  sort: ModerationSort;
  filters: ReportFilters;
}

/** Searches the reports a moment after each change. An answer to an earlier search counts no more. */
export function useReportSearch() {
  const dispatch = useStoreDispatch();
  const [status, setStatus] = useState(FetchingStatus.Initial);
  const [answeredSearch, setAnsweredSearch] = useState<Search>();
  const [search, setSearch] = useState<Search>({
    page: 0,
    searchText: '',
    sort: DEFAULT_MODERATION_SORT,
    filters: PENDING_ONLY,
  });
  /** The reports that have been in the table since its first page. */
  const seen = useRef(new Set<string>());
  /** The next search aborts it. */
  const life = useRef<AbortSignal>(undefined);

  useEffect(() => {
    const controller = new AbortController();
    const { signal } = controller;
    // Shared with the refresh below, so a new search also ends a refresh that is still running.
    life.current = signal;
    const timer = setTimeout(async () => {
      setStatus(FetchingStatus.Fetching);
      const found = await dispatch(findReports(search, seen.current, signal));
      // An aborted search gives undefined as a failed one does, so without this line it would set
      // the status to Failure while its successor waits.
      if (signal.aborted) return;
      setStatus(found ? FetchingStatus.Success : FetchingStatus.Failure);
      if (!found) return;
      // Cleared only now that the answer is there: after a failed search the table keeps its rows,
      // and `seen` still fits them.
      if (search.page === 0) seen.current.clear();
      for (const key of found.list) seen.current.add(key);
      dispatch(setReportsPage(found));
      setAnsweredSearch(search);
    }, WAIT_MS);
    return () => {
      clearTimeout(timer);
      controller.abort();
    };
  }, [dispatch, search]);

  /** Starts at the first page, unless another one is asked for. */
  const change = useCallback(
    (changes: Partial<Search>) => setSearch((before) => ({ ...before, page: 0, ...changes })),
    [],
  );
  // Compares the objects, not their content. Each `change` makes a new object, so even an equal
  // search counts as unanswered until its own answer comes.
  const isAnswered = answeredSearch === search;

  // Others may have judged what the table shows.
  useSeenAgain(async () => {
    const { current: signal } = life;
    // A search that failed or is still waiting starts over as a new object. The page has to be
    // named, or `change` would go back to the first.
    if (!isAnswered || !signal) return change({ page: search.page });
    const found = await dispatch(findReports(search, seen.current, signal));
    // A failed refresh leaves the table as it is and shows no error.
    if (!found || signal.aborted) return;
    for (const key of found.list) seen.current.add(key);
    dispatch(refreshReports(found));
  });

  const answeredPage = useStoreSelector((state) => selectModeration(state).meta.page);
  // The page in the store can differ from the one asked for: if page 4 is wanted and three pages
  // are left, loadReports gives page 2. Until the answer comes, the wanted page counts, so the
  // pager moves at once.
  const page = (isAnswered ? answeredPage : null) ?? search.page;
  return { search, page, change, status, isAnswered };
}

/** The reports that a search gives now; undefined when that fails. */
const findReports =
  (search: Search, seen: ReadonlySet<string>, signal: AbortSignal) => (dispatch: StoreDispatch) => {
    // loadReports may call this several times, and each call listens to the same signal. The sort
    // goes out as texts: ['type', 'asc'] becomes "type,asc".
    const load = (page: number) => {
      const call = dispatch(
        moderationApi.endpoints.loadPageSearch.initiate(
          { ...search, page, size: PAGE_SIZE, sort: search.sort.map(String) },
          { forceRefetch: true, subscribe: false },
        ),
      );
      signal.addEventListener('abort', () => call.abort());
      return call.unwrap();
    };
    // Turns failures and aborts alike into undefined, so callers have to look at the signal to
    // tell them apart.
    return dispatch(loadReports(load, search.page, seen)).catch(() => undefined);
  };
