import { createContext, useContext, useEffect, useEffectEvent, useRef } from 'react';

/** Counts how often the app has asked for the screen that is there. */
export const DrawingContext = createContext(1);

/** After so long, people who come back take what they see for new. */
const A_WHILE_MS = 5 * 60_000;

/**
 * Calls back when somebody sees the screen again after a while, and when the app draws it again: apps keep their pages
 * open for days, and what the server has told is old by then. Load anew behind what is there, and cover nothing.
 */
export function useSeenAgain(loadAnew: () => unknown, awayMs = A_WHILE_MS) {
  const run = useEffectEvent(loadAnew);
  const drawing = useContext(DrawingContext);
  const known = useRef(drawing);
  useEffect(() => {
    if (known.current === drawing) return;
    known.current = drawing;
    run();
  }, [drawing]);
  useEffect(() => {
    let hiddenAt = document.hidden ? Date.now() : Number.POSITIVE_INFINITY;
    const look = () => {
      if (document.hidden) hiddenAt = Date.now();
      else if (Date.now() - hiddenAt >= awayMs) run();
    };
    document.addEventListener('visibilitychange', look);
    return () => document.removeEventListener('visibilitychange', look);
  }, [awayMs]);
}
