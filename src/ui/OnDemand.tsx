import { type ReactNode, useCallback, useState } from 'react';
import { failAfter } from '../core/platform/failAfter';
import { TIMEOUT_MS } from '../core/rest/apiBase';
import { nameLoadFailure } from '../core/session/appErrors';
import { i18n } from '../i18n/i18n';
import { loadPart, takePart } from '../loading/arrivedParts';
import { useKeepLoading } from '../loading/useKeepLoading';
import { useNextPart } from '../loading/useNextPart';
import { ErrorView } from './feedback/ErrorView';
import { showSnackbar } from './feedback/showSnackbar';
import { Rehearsal } from './Rehearsal';

interface OnDemandProps<Part> {
  /**
   * Imports the code. Only the first `load` counts: to draw another part in the same place, give it a `key` of its own.
   */
  load: () => Promise<Part>;
  /** Say `false` until somebody opens the part: it gets ready meanwhile, as soon as the page has nothing else to do. */
  isOpen?: boolean;
  children: (part: Part) => ReactNode;
  /**
   * Stands in place of the part until its code is there. Where people wait for the part, give a function: when the code
   * can't be fetched, it gets a view that says so and tries again at a tap. Otherwise a short message says so.
   */
  fallback?: ReactNode | ((failure?: ReactNode) => ReactNode);
  /**
   * Called when the code can't be fetched: close the part, so that the next tap tries again. Else it tries by itself.
   */
  onFailure?: () => void;
}

/**
 * Draws a part that few people open, whose code loads only then. When the code can't be fetched, people hear that the
 * signal is to blame, and the rest of the screen goes on.
 */
export function OnDemand<Part>({ isOpen = true, ...props }: OnDemandProps<Part>) {
  const [load] = useState(() => props.load);
  return isOpen ? <OpenPart {...props} load={load} /> : <NextPart {...props} load={load} />;
}

function NextPart<Part>({ load, children }: OnDemandProps<Part>) {
  const [part, setPart] = useState<Part>();
  // A part whose code is there already has been drawn before, and needs no rehearsal.
  const [isNew] = useState(() => takePart(load) === undefined);
  useNextPart(
    isNew ? load : undefined,
    useCallback(() => setPart(() => takePart(load)), [load]),
  );
  return part !== undefined && <Rehearsal>{children(part)}</Rehearsal>;
}

function OpenPart<Part>({ load, children, fallback, onFailure }: OnDemandProps<Part>) {
  const [part, setPart] = useState(() => takePart(load));
  const showsFailure = typeof fallback === 'function';

  const { hasFailed, tryAgain } = useKeepLoading(async () => {
    try {
      const code = await failAfter(TIMEOUT_MS, loadPart(load));
      setPart(() => code);
    } catch (error) {
      if (!hasFailed && !showsFailure) showSnackbar(i18n.t(nameLoadFailure()), { variant: 'error' });
      if (!onFailure) throw error;
      onFailure();
    }
  }, part === undefined);

  if (part !== undefined) return children(part);
  if (!showsFailure) return fallback;
  return fallback(
    hasFailed ? <ErrorView message={i18n.t(nameLoadFailure())} reload={tryAgain} /> : undefined,
  );
}
