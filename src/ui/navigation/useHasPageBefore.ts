import { useHistoryIndex } from './useHistoryIndex';

/**
 * Tells whether a step back leads anywhere. For the browser's own history, which nobody can count, the answer is yes.
 */
export function useHasPageBefore() {
  const getIndex = useHistoryIndex();
  return () => getIndex() !== 0;
}
