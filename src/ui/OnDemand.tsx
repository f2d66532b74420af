import { type ReactNode, useEffect, useState } from 'react';
import { useSnackbarMessage } from './feedback/useSnackbarMessage';

interface OnDemandProps<Part> {
  /** Imports the code. Define it outside the component, so that it stays the same function. */
  load: () => Promise<Part>;
  children: (part: Part) => ReactNode;
  /** Stands in its place until it is there, and for good when it can't be fetched. */
  fallback?: ReactNode;
}

/**
 * Draws a part that few people open, whose code loads only then. When the code can't be fetched, a message says so, and the rest of the screen goes on.
 */
export function OnDemand<Part>({ load, children, fallback }: OnDemandProps<Part>) {
  const [part, setPart] = useState<{ code: Part }>();
  const showMessage = useSnackbarMessage();
  useEffect(() => {
    load().then(
      (code) => setPart({ code }),
      () => showMessage('error'),
    );
  }, [load, showMessage]);
  return part ? children(part.code) : fallback;
}
