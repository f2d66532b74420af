import { useEffect } from 'react';
import { isCalling } from '../rest/callsUnderWay';
import { type LoadPart, loadPart } from './arrivedParts';

/** So long nothing has come over the line before it counts as idle. */
const QUIET_MS = 1000;

const waiting = new Set<{ load: LoadPart; onArrival?: () => void }>();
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
    const part = { load, onArrival };
    waiting.add(part);
    waitForQuiet();
    return () => void waiting.delete(part);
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
    for (const part of waiting) if (part.load === next.load) waiting.delete(part);
    // Without a signal it comes with the tap, which also says what has failed.
    await loadPart(next.load).then(next.onArrival, () => undefined);
  }
  waitForQuiet();
}

const savesData = () => (navigator as { connection?: { saveData?: boolean } }).connection?.saveData;
