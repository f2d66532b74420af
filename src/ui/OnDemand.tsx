import { type ReactNode, useCallback, useEffect, useEffectEvent, useState } from 'react';
import { loadPart, takePart } from '../core/platform/arrivedParts';
import { waitToRetry } from '../core/platform/keepLoading';
import { useNextPart } from '../core/platform/useNextPart';
import { useSnackbarMessage } from './feedback/useSnackbarMessage';
import { Rehearsal } from './Rehearsal';

interface OnDemandProps<Part> {
  /** Imports the code. Define it outside the component, so that it stays the same function. */
  load: () => Promise<Part>;
  /** Say `false` until somebody opens the part: it gets ready meanwhile, as soon as the page has nothing else to do. */
  isOpen?: boolean;
  children: (part: Part) => ReactNode;
  /** Stands in its place until it is there. */
  fallback?: ReactNode;
  /** Takes back what opened the part, so that the next tap tries again. Without it, the part tries by itself. */
  onFailure?: () => void;
}

/**
 * Draws a part that few people open, whose code loads only then. When the code can't be fetched, a message says so, and
 * the rest of the screen goes on.
 */
export function OnDemand<Part>({ isOpen = true, ...props }: OnDemandProps<Part>) {
  const [drawn, setDrawn] = useState({ load: props.load, count: 0 });
  // Another part in this place begins anew: until its code is there, the one before must not stand for it.
  if (drawn.load !== props.load) setDrawn({ load: props.load, count: drawn.count + 1 });
  return isOpen ? <OpenPart key={drawn.count} {...props} /> : <NextPart key={drawn.count} {...props} />;
}

function NextPart<Part>({ load, children }: OnDemandProps<Part>) {
  const [part, setPart] = useState<Part>();
  // What is there already has been drawn before.
  const [isNew] = useState(() => takePart(load) === undefined);
  useNextPart(
    isNew ? load : undefined,
    useCallback(() => setPart(() => takePart(load)), [load]),
  );
  return part !== undefined && <Rehearsal>{children(part)}</Rehearsal>;
}

function OpenPart<Part>({ load, children, fallback, onFailure }: OnDemandProps<Part>) {
  const [part, setPart] = useState(() => takePart(load));
  const showMessage = useSnackbarMessage();
  const [failures, setFailures] = useState(0);
  const fail = useEffectEvent(() => {
    if (failures === 0) showMessage('error');
    if (onFailure) onFailure();
    else waitToRetry().then(() => setFailures(failures + 1));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each failure asks for another try.
  useEffect(() => {
    loadPart(load).then(
      (code) => setPart(() => code),
      () => fail(),
    );
  }, [load, failures]);
  return part === undefined ? fallback : children(part);
}
