import { useAppErrorWhile } from '../../../core/session/useAppErrorWhile';

interface Load {
  isError: boolean;
  refetch: () => unknown;
}

/** Covers the screen while one of its loads has failed. A refresh repeats those that have. */
export function useErrorWhileFailed(...loads: Load[]) {
  useAppErrorWhile(
    loads.some(({ isError }) => isError),
    () => repeatFailed(...loads),
  );
}

export const repeatFailed = (...loads: Load[]) =>
  Promise.all(loads.map(({ isError, refetch }) => isError && refetch()));
