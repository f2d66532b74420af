import { useCallback, useEffect, useRef } from 'react';

/** Gives a function that tells an answer that comes late whether the calling component is still on screen. */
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
