import type { RecordPage } from '../../../core/rest/recordPages';
import type { StoreDispatch } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/rootState';
import type { ModerationReport } from '../api/reportRecords';
import { selectModeration } from '../state/moderationSlice';

type ReportsPage = RecordPage<ModerationReport>;
type LoadPage = (page: number) => Promise<ReportsPage>;

/**
 * A page of reports; the last one when there are no longer so many. Where a moderator goes on to the next page after
 * decisions, the reports behind have moved up, onto the pages before: none of those that are not `seen` is passed over.
 */
export const loadReports =
  (load: LoadPage, page: number, seen: ReadonlySet<string>) =>
  async (_dispatch: StoreDispatch, getState: () => RootState): Promise<ReportsPage> => {
    const { meta, list, entities } = selectModeration(getState());
    const hasDecided = list.some((key) => entities[key]?.isDecided);
    const asked = await load(page);
    const lastPage = Math.max(0, (asked.meta.pageCount ?? 0) - 1);
    const found = page > lastPage ? await load(lastPage) : asked;
    const hasMoved = hasDecided || (found.meta.total ?? 0) < (meta.total ?? 0);
    const goesOn = meta.page !== null && page === meta.page + 1;
    return goesOn && hasMoved ? addMoved(load, found, page - 1, seen) : found;
  };

/** With what is new on the page before. Where all of it is, that page comes first. */
async function addMoved(
  load: LoadPage,
  next: ReportsPage,
  shownPage: number,
  seen: ReadonlySet<string>,
): Promise<ReportsPage> {
  const page = next.meta.page ?? 0;
  if (page === 0) return next;
  const before = await load(page - 1);
  const unseen = before.list.filter((key) => !seen.has(key));
  if (unseen.length === before.list.length) {
    // Before the page that was shown, there may be one that somebody has skipped.
    return page > shownPage ? addMoved(load, before, shownPage, seen) : next;
  }
  return {
    meta: next.meta,
    list: [...new Set([...unseen, ...next.list])],
    entities: { ...before.entities, ...next.entities },
  };
}
