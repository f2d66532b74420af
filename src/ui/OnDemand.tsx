import { type ReactNode, useEffect, useState } from 'react';
import { useSnackbarMessage } from './feedback/useSnackbarMessage';

interface OnDemandProps<Part> {
  /** Imports the code. Define it outside the component, so that it stays the same function. */
  load: () => Promise<Part>;
  children: (part: Part) => ReactNode;
}

/**
 * Draws a part that few people open, whose code loads only then. Nothing stands in its place until it is there.
 * When the code can't be fetched, a message says so, and the rest of the screen goes on.
 */
export function OnDemand<Part>({ load, children }: OnDemandProps<Part>) {
  const [part, setPart] = useState<{ code: Part }>();
  const showMessage = useSnackbarMessage();
  useEffect(() => {
    load().then(
      (code) => setPart({ code }),
      () => showMessage('error'),
    );
  }, [load, showMessage]);
  return part && children(part.code);
}
