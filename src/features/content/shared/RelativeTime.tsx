import { useReducer } from 'react';
import { relativeTimeFromNow } from '../../../core/dates/formatDates';
import { type MomentInput, moment } from '../../../core/dates/moment';
import { useInterval } from '../../../core/platform/useInterval';

const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;

interface RelativeTimeProps {
  date: MomentInput;
  /** What the first minute is called. */
  justNow?: string;
}

/** "5 minutes ago", kept up to date: older times only hour by hour, for a long chat has hundreds of them. */
export function RelativeTime({ date, justNow }: RelativeTimeProps) {
  const [, refresh] = useReducer((count: number) => count + 1, 0);
  useInterval(refresh, moment().diff(date) < HOUR_MS ? MINUTE_MS : HOUR_MS);
  return relativeTimeFromNow(date) || justNow;
}
