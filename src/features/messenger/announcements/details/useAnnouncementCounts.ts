import { useCallback, useState } from 'react';
import { useAppContext } from '../../../../core/session/AppContext';
import { type AnnouncementCounts, fetchAnnouncementCounts } from '../announcementCalls';
import { useNewestLoad } from '../useNewestLoad';

/** How many got the announcement, and how many of them have reacted. */
export function useAnnouncementCounts(id: string): AnnouncementCounts {
  const { quietApi } = useAppContext();
  const [counts, setCounts] = useState<AnnouncementCounts>({});
  const load = useCallback(async () => {
    const record = await fetchAnnouncementCounts(quietApi, id);
    return () => setCounts(record);
  }, [quietApi, id]);
  useNewestLoad(load);
  return counts;
}
