import { useState } from 'react';
import { useInterval } from '../../../../core/platform/useInterval';
import { OTP_RESEND_DELAY_MS } from './otpResendDelay';

/** Counts down until something may be sent again. `findStart` says when it was sent last, in milliseconds since 1970. */
export function useResendDelay(findStart: () => number) {
  const [startTime, setStartTime] = useState(findStart);
  const [secondsToResend, setSecondsToResend] = useState(() => countSecondsLeft(startTime));

  function startFrom(time: number) {
    setStartTime(time);
    setSecondsToResend(countSecondsLeft(time));
  }

  // Counted from the start, not down by one: a phone that sleeps skips ticks.
  const tick = () => setSecondsToResend(countSecondsLeft(startTime));
  useInterval(tick, secondsToResend > 0 ? 1000 : undefined);

  return { secondsToResend, startFrom, endDelay: () => startFrom(0) };
}

function countSecondsLeft(startTime: number) {
  const secondsGone = Math.floor((Date.now() - startTime) / 1000);
  return Math.max(0, OTP_RESEND_DELAY_MS / 1000 - secondsGone);
}
