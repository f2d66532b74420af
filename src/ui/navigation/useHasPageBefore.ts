import { useHistoryIndex } from './useHistoryIndex';

/** Tells whether a step back would lead anywhere. In the browser's own history it always does. */
export function useHasPageBefore() {
  const getIndex = useHistoryIndex();
  return () => getIndex() !== 0;
}
