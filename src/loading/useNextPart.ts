import { useEffect } from 'react';
import { type LoadPart, loadPart } from './arrivedParts';
import { isCalling } from './callsUnderWay';
import { waitToRetry } from './waitToRetry';

/** The line counts as idle when nothing has come over it for so long. */
const QUIET_MS = 1000;

interface NextPart {
  load: LoadPart;
  onArrival?: () => void;
  /** The component that has named it is no longer on screen. */
  isGone?: boolean;
}

const waiting = new Set<NextPart>();
let timer: ReturnType<typeof setTimeout>;
let line: PerformanceObserver | undefined;

/**
 * Names code that the next tap is likely to need: `useNextPart(loadForm)` beside the `OnDemand` that draws it. It loads
 * once the screen has all its answers and the line is idle, one part after the other. The import itself must send no
 * call and draw nothing. On a phone that saves data, the code only comes with the tap. `onArrival` has to stay the same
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
    // Several components may have named the same code, such as the cards of a list.
    const askers = [...waiting].filter(({ load }) => load === next.load);
    for (const part of askers) waiting.delete(part);
    await loadPart(next.load).then(next.onArrival, () => void waitAgain(askers));
  }
  waitForQuiet();
}

/** Nobody is told that this code got lost: a tap that comes before it loads it anew, and says when that fails. */
async function waitAgain(parts: NextPart[]) {
  await waitToRetry();
  for (const part of parts) if (!part.isGone) waiting.add(part);
  waitForQuiet();
}

const savesData = () => (navigator as { connection?: { saveData?: boolean } }).connection?.saveData;
