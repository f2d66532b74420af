import { useAppErrorWhile } from '../../../core/session/useAppErrorWhile';
import { useFreshQueries } from '../../../core/store/useFreshQueries';

type Query = Parameters<typeof useFreshQueries>[number] & { currentData?: unknown };

/**
 * For queries without which a screen is of no use: an error covers it while one of them has brought nothing, and a
 * refresh repeats those that have failed. What they have brought loads anew behind the screen when it may be old.
 */
export function useNeededQueries(...queries: Query[]) {
  useAppErrorWhile(
    queries.some(({ isError, currentData }) => isError && currentData === undefined),
    () => Promise.all(queries.map(({ isError, refetch }) => isError && refetch())),
  );
  useFreshQueries(...queries);
}
