import { useKeepFresh } from '../rest/useKeepFresh';
import { useAfterAppError } from '../session/useAfterAppError';

interface Query {
  /** Nobody has asked it yet, or it is skipped: such a query can't be asked again. */
  isUninitialized: boolean;
  isError: boolean;
  refetch: () => { unwrap: () => Promise<unknown> };
}

/**
 * As `useKeepFresh`, for what queries of the store have brought. Their `currentData` stay meanwhile, and after a failure. Whatever
 * has failed is also repeated when the connection is back, or somebody refreshes.
 */
export function useFreshQueries(...queries: Query[]) {
  useKeepFresh(() =>
    Promise.all(queries.map(({ isUninitialized, refetch }) => !isUninitialized && refetch().unwrap())),
  );
  useAfterAppError(() => queries.map(({ isError, refetch }) => isError && refetch()));
}
