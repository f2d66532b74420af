import { useCallback, useRef, useState } from 'react';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../../core/bridge/useIntegrationEvent';
import { loadAllPages, loadNextPage } from '../../../../core/rest/recordPages';
import { useKeepFresh } from '../../../../core/rest/useKeepFresh';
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

/**
 * Loads a page for each new filter object, even one with equal values. The first page starts the list anew. When the
 * list may be old, all pages down to the current one load again, and take the place of those that are there.
 */
export function useAnnouncementsList(filter: AnnouncementsFilter) {
  const { api, quietApi, appState } = useAppContext();
  const state = useAnnouncementsState();
  const dispatch = useMessengerDispatch();
  const lastTotal = useRef<number>(null);
  const load = useCallback(
    async (signal: AbortSignal, isUnseen: boolean) => {
      const { page, searchText } = filter;
      const fetchPage = (number: number) =>
        fetchTargetedAnnouncements(isUnseen ? quietApi : api, number, searchText);
      const answer = await (isUnseen
        ? loadAllPages(fetchPage, page)
        : loadNextPage(fetchPage, page, lastTotal.current));
      if (signal.aborted) return;
      lastTotal.current = answer.meta.total;
      dispatch((isUnseen || page === 0 ? setAnnouncements : addAnnouncements)(answer));
    },
    [api, quietApi, dispatch, filter],
  );
  const { isLoading, hasFailed, reload, refresh } = useLoad(load);
  const loadAnew = useKeepFresh(refresh);
  useIntegrationEvent(INTEGRATION_EVENTS.global.reload, loadAnew);
  useIntegrationEvent(INTEGRATION_EVENTS.announcement.forceReload, loadAnew);

  const [firstPage] = useState(() => findFirstAnnouncements(appState));
  const { meta, list, entities } = (state.meta.page === null && firstPage) || state;
  return {
    // A newly published announcement pushes the last one of a page into the next, which brings it a second time.
    list: [...new Set(list)].map((id) => entities[id]),
    currentId: state.currentId,
    total: meta.total,
    hasNextPage: (meta.page ?? 0) < (meta.pageCount ?? 0) - 1,
    isLoading,
    hasFailed,
    reload,
  };
}
