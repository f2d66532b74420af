import { type ComponentType, useEffect, useState } from 'react';
import { onWaitingSnackbar } from '../ui/feedback/showSnackbar';

/** By then a slow phone has drawn what the screen shows first. */
const PRELOAD_MS = 3000;

/** Brings the code for messages with the first message, or before, so that a lost signal can't keep it away. */
export function LateSnackbars() {
  const [Service, setService] = useState<ComponentType>();
  useEffect(() => {
    const load = () =>
      import('./SnackbarService').then(
        ({ SnackbarService }) => setService(() => SnackbarService),
        // The next message tries again.
        () => {},
      );
    const timer = setTimeout(load, PRELOAD_MS);
    const stopWaiting = onWaitingSnackbar(load);
    return () => {
      clearTimeout(timer);
      stopWaiting();
    };
  }, []);
  return Service && <Service />;
}
