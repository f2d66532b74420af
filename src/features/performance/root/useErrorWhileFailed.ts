import { useAppErrorWhile } from '../../../core/session/useAppErrorWhile';

interface Load {
  isError: boolean;
  refetch: () => unknown;
}

/** Covers the screen while one of its loads has failed. A refresh repeats those that have. */
export function useErrorWhileFailed(...loads: Load[]) {
  const failed = loads.filter(({ isError }) => isError);
  useAppErrorWhile(failed.length > 0, () => Promise.all(failed.map(({ refetch }) => refetch())));
}
