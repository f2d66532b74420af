import { useEffect, useRef } from 'react';

/**
 * Passes on what a call brings for as long as the page is there. Of an answer that comes later nothing is heard: whoever
 * has gone on isn't called away from where they are by now.
 */
export function useWhileShown() {
  const isShown = useRef(true);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  return <Answer>(call: Promise<Answer>) =>
    new Promise<Answer>((resolve, reject) => {
      call.then(
        (answer) => isShown.current && resolve(answer),
        (error) => isShown.current && reject(error),
      );
    });
}
