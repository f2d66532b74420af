import { useEffect } from 'react';

/**
 * After a step back, some browsers show a page as it was left: its fields still hold a name and a password, for whoever
 * sits there by now, and a sign-in that has led on never ends.
 */
export function useStartAnew() {
  useEffect(() => {
    function startAnew({ persisted }: PageTransitionEvent) {
      if (!persisted) return;
      // The new page may take its time.
      document.body.style.display = 'none';
      location.reload();
    }
    addEventListener('pageshow', startAnew);
    return () => removeEventListener('pageshow', startAnew);
  }, []);
}
