import type { RecordPage } from '../../../core/rest/recordPages';
import type { StoreDispatch } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/rootState';
import type { ModerationReport } from '../api/reportRecords';
import { selectModeration } from '../state/moderationSlice';

type ReportsPage = RecordPage<ModerationReport>;
type LoadPage = (page: number) => Promise<ReportsPage>;

/**
 * A page of reports; the last one when there are no longer so many. What has been judged leaves the list, and the
 * reports behind it move up: somebody who goes on to the next page also gets those that have moved from there onto the
 * page before, and that they haven't `seen`.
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

/** Puts the unseen reports of the page before above those of `next`. A page that is all unseen replaces `next`. */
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
    // The pages before the one that was shown are unseen only when somebody has skipped them.
    return page > shownPage ? addMoved(load, before, shownPage, seen) : next;
  }
  return {
    meta: next.meta,
    list: [...new Set([...unseen, ...next.list])],
    entities: { ...before.entities, ...next.entities },
  };
}
