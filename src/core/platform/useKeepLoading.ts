import { useEffect, useEffectEvent } from 'react';
import { waitToLoad } from '../../i18n/waitToLoad';

/** Loads again by itself some time after each failure: each has to be an object of its own. */
export function useKeepLoading(failure: object | undefined, load: () => unknown) {
  const run = useEffectEvent(load);
  useEffect(() => {
    let isNeeded = Boolean(failure);
    if (isNeeded) waitToLoad().then(() => isNeeded && run());
    return () => {
      isNeeded = false;
    };
  }, [failure]);
}
