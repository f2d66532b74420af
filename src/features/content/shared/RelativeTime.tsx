import { useEffect, useReducer } from 'react';
import { relativeTimeFromNow } from '../../../core/dates/formatDates';
import type { MomentInput } from '../../../core/dates/moment';

const REFRESH_MS = 60_000;

interface RelativeTimeProps {
  date: MomentInput;
  /** What the first minute is called. */
  justNow?: string;
}

/** "5 minutes ago", for as long as it is shown. */
export function RelativeTime({ date, justNow }: RelativeTimeProps) {
  const [, refresh] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    const timer = setInterval(refresh, REFRESH_MS);
    return () => clearInterval(timer);
  }, []);
  return relativeTimeFromNow(date) || justNow;
}
