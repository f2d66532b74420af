import { useContext } from 'react';
import { UNSAFE_NavigationContext } from 'react-router';

/** Tells how many pages of the flow lie before the current one. Undefined in the browser's own history. */
export function useHistoryIndex() {
  const { navigator } = useContext(UNSAFE_NavigationContext);
  return () => (navigator as { index?: number }).index;
}
