import { useIsShown } from '../../../core/platform/useIsShown';

/**
 * Passes on what a call brings for as long as the page is there. Of an answer that comes later nothing is heard: whoever
 * has gone on isn't called away from where they are by now.
 */
export function useWhileShown() {
  const isShown = useIsShown();
  return <Answer>(call: Promise<Answer>) =>
    new Promise<Answer>((resolve, reject) => {
      call.then(
        (answer) => isShown() && resolve(answer),
        (error) => isShown() && reject(error),
      );
    });
}
