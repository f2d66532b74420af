import { useCallback } from 'react';
import { useLoad } from '../../../../core/rest/useLoad';
import { useAppContext } from '../../../../core/session/AppContext';
import { type AnnouncementCounts, fetchAnnouncementCounts } from '../announcementCalls';

/** How many got the announcement, and how many of them have reacted. */
export function useAnnouncementCounts(id: string): AnnouncementCounts {
  const { quietApi } = useAppContext();
  const load = useCallback(() => fetchAnnouncementCounts(quietApi, id), [quietApi, id]);
  return useLoad(load).data ?? {};
}
