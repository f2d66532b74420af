import { useCallback, useEffect, useState } from 'react';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { AnnouncementsInfiniteList } from '../announcements/list/AnnouncementsInfiniteList';

const QUIET_MS = 500;

interface AnnouncementsOfTabProps {
  search: string;
  clearSearch: () => void;
}

/** The announcements beside the chats. They follow the search, and the way down the list, after a moment of quiet. */
export function AnnouncementsOfTab({ search, clearSearch }: AnnouncementsOfTabProps) {
  const [filter, setFilter] = useState({ page: 0, searchText: search });
  const [wantedPage, setWantedPage] = useState(0);
  const page = filter.searchText === search ? wantedPage : 0;

  useEffect(() => {
    if (filter.page === page && filter.searchText === search) return;
    const timer = setTimeout(() => {
      setFilter({ page, searchText: search });
      setWantedPage(page);
    }, QUIET_MS);
    return () => clearTimeout(timer);
  }, [filter, page, search]);

  // The list loads anew by itself, but a new announcement may not match the search.
  const endSearch = useCallback(() => {
    if (!search) return;
    setFilter({ page: 0, searchText: '' });
    setWantedPage(0);
    clearSearch();
  }, [search, clearSearch]);
  useIntegrationEvent(INTEGRATION_EVENTS.announcement.forceReload, endSearch);

  const loadMore = useCallback(() => setWantedPage(filter.page + 1), [filter]);
  return (
    <AnnouncementsInfiniteList
      id="tavrin_consCC_messages_Announcements_area"
      filter={filter}
      handleLoadMore={loadMore}
    />
  );
}
