import { useState } from 'react';
import { waitToRetry } from '../../i18n/waitToRetry';

const FIRST_PAUSE_MS = 3000;
const LONGEST_PAUSE_MS = 3_600_000;

const arrivals = new Map<string, Promise<void>>();

/** Asks out of sight, and less and less often: a picture that has been deleted fails just as one without a signal. */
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

/** Browsers ask for a picture once. From now on, one that got lost comes as soon as the signal does. */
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

/** For what stands in the place of a picture that got lost: whether it has, and what the picture's `onError` calls. */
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
