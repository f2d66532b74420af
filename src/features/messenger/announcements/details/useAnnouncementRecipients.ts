/*
 * Gathers pages into one growing list: a higher `page` makes a new `load`, and its answer is
 * joined to what is shown. A change of `id` or reaction type resets neither state, so another list
 * needs a new mount, as the popup gives it by key.
 */
import { useCallback, useState } from 'react';
import { joinPages, NO_PAGE, type RecordPage } from '../../../../core/rest/recordPages';
import { useLoad } from '../../../../core/rest/useLoad';
import { useAppContext } from '../../../../core/session/AppContext';
import {
  type AnnouncementRecipient,
  fetchAnnouncementRecipients,
  type ReactionType,
} from '../announcementCalls';

const NOBODY: RecordPage<AnnouncementRecipient> = { meta: NO_PAGE, list: [], entities: {} };

/** The people who got the announcement, or only those with this reaction, page after page. */
export function useAnnouncementRecipients(id: string, reactionType?: ReactionType) {
  const { quietApi } = useAppContext();
  const [page, setPage] = useState(0);
  const [shown, setShown] = useState(NOBODY);
  const load = useCallback(
    async (signal: AbortSignal) => {
      const next = await fetchAnnouncementRecipients(quietApi, id, page, reactionType);
      // An aborted load adds nothing. The update works on the latest list, not on the one from the
      // render that made `load`.
      if (!signal.aborted) setShown((before) => joinPages(before, next));
    },
    [quietApi, id, page, reactionType],
  );
  const { isLoading, hasFailed, reload } = useLoad(load);
  const { meta, list, entities } = shown;
  // Pages count from 0: of 3 pages, page 1 has a next one (1 < 2) and page 2 has none (2 < 2).
  return {
    recipients: list.map((recipientId) => entities[recipientId]),
    hasNextPage: (meta.page ?? 0) < (meta.pageCount ?? 0) - 1,
    loadMore: useCallback(() => setPage((loaded) => loaded + 1), []),
    isLoading,
    hasFailed,
    reload,
  };
}
