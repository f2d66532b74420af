import { useEffect } from 'react';

/**
 * Reloads a page that the browser brings back as it was left, after a step back. Its fields would still hold a name and
 * a password, for whoever sits there by now, and a sign-in that has led on would never end.
 */
export function useStartAnew() {
  useEffect(() => {
    function startAnew({ persisted }: PageTransitionEvent) {
      if (!persisted) return;
      // Hidden until then, for the reload may take a while.
      document.body.style.display = 'none';
      location.reload();
    }
    addEventListener('pageshow', startAnew);
    return () => removeEventListener('pageshow', startAnew);
  }, []);
}
