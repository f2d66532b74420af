import { useCallback, useEffect, useRef } from 'react';

/** Gives a function that says whether the component is still on screen, for whatever goes on after a wait. */
export function useIsShown() {
  const isShown = useRef(true);
  useEffect(() => {
    // Strict mode takes every component away and puts it back at once.
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  return useCallback(() => isShown.current, []);
}
