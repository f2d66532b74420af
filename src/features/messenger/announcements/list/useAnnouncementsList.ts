import { useCallback, useRef, useState } from 'react';
import { joinPages } from '../../../../core/rest/recordPages';
import { useLoad } from '../../../../core/rest/useLoad';
import { useAppContext } from '../../../../core/session/AppContext';
import { useAnnouncementsState, useMessengerDispatch } from '../../shared/MessengerStateProvider';
import { addAnnouncements, setAnnouncements } from '../../state/announcementsState';
import { fetchTargetedAnnouncements, findFirstAnnouncements } from '../announcementCalls';

/** Pages count from 0. */
export interface AnnouncementsFilter {
  page: number;
  searchText: string;
}

/** Loads a page for each new filter record, even one with equal values. The first page starts the list anew. */
export function useAnnouncementsList(filter: AnnouncementsFilter) {
  const { api, appState } = useAppContext();
  const state = useAnnouncementsState();
  const dispatch = useMessengerDispatch();
  const lastTotal = useRef(0);
  const load = useCallback(
    async (signal: AbortSignal) => {
      const { page, searchText } = filter;
      let answer = await fetchTargetedAnnouncements(api, page, searchText);
      const total = answer.meta.total ?? 0;
      // Where announcements have gone since, the next ones have moved up, onto the page before.
      if (page > 0 && total < lastTotal.current) {
        answer = joinPages(await fetchTargetedAnnouncements(api, page - 1, searchText), answer);
      }
      if (signal.aborted) return;
      lastTotal.current = total;
      dispatch((page === 0 ? setAnnouncements : addAnnouncements)(answer));
    },
    [api, dispatch, filter],
  );
  const { isLoading, hasFailed, reload } = useLoad(load);

  const [firstPage] = useState(() => findFirstAnnouncements(appState));
  const { meta, list, entities } = (state.meta.page === null && firstPage) || state;
  return {
    // An announcement that was published since the last page pushes one of that into the next.
    list: [...new Set(list)].map((id) => entities[id]),
    currentId: state.currentId,
    hasNextPage: (meta.page ?? 0) < (meta.pageCount ?? 0) - 1,
    isLoading,
    hasFailed,
    reload,
  };
}
