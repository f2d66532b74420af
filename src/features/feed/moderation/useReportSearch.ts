import { useCallback, useEffect, useState } from 'react';
import { useStoreDispatch } from '../../../core/store/hooks';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import { moderationApi } from '../api/moderationApi';
import type { ReportFilters } from '../api/reportRecords';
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

  useEffect(() => {
    let stop = () => {};
    const timer = setTimeout(async () => {
      setStatus(FetchingStatus.Fetching);
      const call = dispatch(
        moderationApi.endpoints.loadPageSearch.initiate(
          { ...search, size: PAGE_SIZE, sort: search.sort.map(String) },
          { forceRefetch: true, subscribe: false },
        ),
      );
      let isCurrent = true;
      stop = () => {
        isCurrent = false;
        call.abort();
      };
      const { isError } = await call;
      if (!isCurrent) return;
      setStatus(isError ? FetchingStatus.Failure : FetchingStatus.Success);
      if (!isError) setAnsweredSearch(search);
    }, WAIT_MS);
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [dispatch, search]);

  /** Starts at the first page, unless another one is asked for. */
  const change = useCallback(
    (changes: Partial<Search>) => setSearch((before) => ({ ...before, page: 0, ...changes })),
    [],
  );
  return { search, change, status, isAnswered: answeredSearch === search };
}
