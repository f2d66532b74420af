import { useEffect } from 'react';
import { isCalling } from '../rest/callsUnderWay';
import { type LoadPart, loadPart } from './arrivedParts';

/** So long nothing has come over the line before it counts as idle. */
const QUIET_MS = 1000;

const waiting = new Set<LoadPart>();
let timer: ReturnType<typeof setTimeout>;
let line: PerformanceObserver | undefined;

/**
 * Names code that the next tap is likely to need: `useNextPart(loadForm)` beside the `OnDemand` that draws it. It comes once
 * the screen has what it asks for and the line is idle, one part after the other. To import it must do nothing else: no call
 * is sent and nothing drawn before the tap. Whoever saves data gets it with the tap.
 */
export function useNextPart(load?: LoadPart) {
  useEffect(() => {
    if (!load || savesData()) return undefined;
    waiting.add(load);
    waitForQuiet();
    return () => void waiting.delete(load);
  }, [load]);
}

function waitForQuiet() {
  clearTimeout(timer);
  timer = setTimeout(loadNext, QUIET_MS);
  if (line) return;
  line = new PerformanceObserver(waitForQuiet);
  line.observe({ type: 'resource' });
}

async function loadNext() {
  const [load] = waiting;
  if (!load) {
    line?.disconnect();
    line = undefined;
    return;
  }
  if (!isCalling()) {
    waiting.delete(load);
    // Without a signal it comes with the tap, which also says what has failed.
    await loadPart(load).catch(() => undefined);
  }
  waitForQuiet();
}

const savesData = () => (navigator as { connection?: { saveData?: boolean } }).connection?.saveData;
