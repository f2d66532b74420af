import { useEffect } from 'react';
import { waitToRetry } from '../../i18n/waitToRetry';
import { isCalling } from '../rest/callsUnderWay';
import { type LoadPart, loadPart } from './arrivedParts';

/** So long nothing has come over the line before it counts as idle. */
const QUIET_MS = 1000;

interface NextPart {
  load: LoadPart;
  onArrival?: () => void;
  /** Its place on the screen has gone. */
  isGone?: boolean;
}

const waiting = new Set<NextPart>();
let timer: ReturnType<typeof setTimeout>;
let line: PerformanceObserver | undefined;

/**
 * Names code that the next tap is likely to need: `useNextPart(loadForm)` beside the `OnDemand` that draws it. It comes once
 * the screen has what it asks for and the line is idle, one part after the other. To import it must do nothing else: no call
 * is sent and nothing drawn before the tap. Whoever saves data gets it with the tap. `onArrival` has to stay the same
 * function.
 */
export function useNextPart(load?: LoadPart, onArrival?: () => void) {
  useEffect(() => {
    if (!load || savesData()) return undefined;
    const part: NextPart = { load, onArrival };
    waiting.add(part);
    waitForQuiet();
    return () => {
      part.isGone = true;
      waiting.delete(part);
    };
  }, [load, onArrival]);
}

function waitForQuiet() {
  clearTimeout(timer);
  timer = setTimeout(loadNext, QUIET_MS);
  if (line) return;
  line = new PerformanceObserver(waitForQuiet);
  line.observe({ type: 'resource' });
}

async function loadNext() {
  const [next] = waiting;
  if (!next) {
    line?.disconnect();
    line = undefined;
    return;
  }
  if (!isCalling()) {
    // Each card of a list may have asked for it.
    const askers = [...waiting].filter(({ load }) => load === next.load);
    for (const part of askers) waiting.delete(part);
    await loadPart(next.load).then(next.onArrival, () => void waitAgain(askers));
  }
  waitForQuiet();
}

/** The tap may come first, and says what has failed. */
async function waitAgain(parts: NextPart[]) {
  await waitToRetry();
  for (const part of parts) if (!part.isGone) waiting.add(part);
  waitForQuiet();
}

const savesData = () => (navigator as { connection?: { saveData?: boolean } }).connection?.saveData;
