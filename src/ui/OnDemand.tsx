import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useSnackbarMessage } from './feedback/useSnackbarMessage';

interface OnDemandProps<Part> {
  /** Imports the code. Define it outside the component, so that it stays the same function. */
  load: () => Promise<Part>;
  children: (part: Part) => ReactNode;
  /** Stands in its place until it is there, and for good when it can't be fetched. */
  fallback?: ReactNode;
  /** Takes back what opened the part. */
  onFailure?: () => void;
}

/**
 * Draws a part that few people open, whose code loads only then. When the code can't be fetched, a message says so, and the rest of the screen goes on.
 */
export function OnDemand<Part>({ load, children, fallback, onFailure }: OnDemandProps<Part>) {
  const [part, setPart] = useState<{ code: Part }>();
  const showMessage = useSnackbarMessage();
  const fail = useEffectEvent(() => {
    showMessage('error');
    onFailure?.();
  });
  useEffect(() => {
    load().then(
      (code) => setPart({ code }),
      () => fail(),
    );
  }, [load]);
  return part ? children(part.code) : fallback;
}
