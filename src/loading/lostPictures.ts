import { useState } from 'react';
import { waitToRetry } from './waitToRetry';

const FIRST_PAUSE_MS = 3000;
const LONGEST_PAUSE_MS = 3_600_000;

const arrivals = new Map<string, Promise<void>>();

/** Resolves once the picture can be shown. Asks less and less often: it may also have been deleted. */
async function askAgain(src: string) {
  let pauseMs = FIRST_PAUSE_MS;
  const picture = new Image();
  do {
    await waitToRetry(pauseMs);
    pauseMs = Math.min(2 * pauseMs, LONGEST_PAUSE_MS);
    picture.src = src;
  } while (
    !(await picture.decode().then(
      () => true,
      () => false,
    ))
  );
  arrivals.delete(src);
}

function whenHere(src: string) {
  const arrival = arrivals.get(src) ?? askAgain(src);
  arrivals.set(src, arrival);
  return arrival;
}

/** Has pictures that got lost appear once the signal is back. Browsers themselves ask for each only once. */
export function bringLostPictures() {
  document.addEventListener(
    'error',
    async ({ target }) => {
      if (!(target instanceof HTMLImageElement)) return;
      const { src } = target;
      await whenHere(src);
      if (target.src === src) target.src = src;
    },
    true,
  );
}

/** For a picture that has a stand-in: gives whether it is lost, and the function for its `onError`. */
export function useLostPicture(src?: string) {
  const [lostSrc, setLostSrc] = useState<string>();
  async function noteLoss() {
    if (!src) return;
    setLostSrc(src);
    await whenHere(src);
    setLostSrc((latest) => (latest === src ? undefined : latest));
  }
  return [src !== undefined && src === lostSrc, noteLoss] as const;
}
