import { useContext } from 'react';
import { UNSAFE_NavigationContext } from 'react-router';

/** Tells whether a step back would lead anywhere. In the browser's own history it always does. */
export function useHasPageBefore() {
  const { navigator } = useContext(UNSAFE_NavigationContext);
  return () => (navigator as { index?: number }).index !== 0;
}
