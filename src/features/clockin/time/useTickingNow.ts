import { useEffect, useState } from 'react';

/** The current time as an ISO text. It moves on with the first frame after each full interval. */
export function useTickingNow(intervalMs = 1000) {
  const [now, setNow] = useState(() => new Date().toISOString());
  useEffect(() => {
    const start = Number(document.timeline?.currentTime ?? performance.now());
    let timer: ReturnType<typeof setTimeout>;
    let frame: number;

    // Counted from the start: small delays must not add up.
    const scheduleAfter = (time: number) => {
      const ticks = Math.round((time - start) / intervalMs) + 1;
      const waitMs = start + ticks * intervalMs - performance.now();
      timer = setTimeout(() => {
        frame = requestAnimationFrame(tick);
      }, waitMs);
    };
    const tick = (time: number) => {
      setNow(new Date().toISOString());
      scheduleAfter(time);
    };

    scheduleAfter(start);
    return () => {
      clearTimeout(timer);
      cancelAnimationFrame(frame);
    };
  }, [intervalMs]);
  return now;
}
