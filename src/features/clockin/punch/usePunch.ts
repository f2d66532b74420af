import type { ClockType } from '../../timekeeping/shared/clockRecords';
import type { Position } from '../api/clockinCalls';
import { useFollowUps } from './useFollowUps';
import { type PunchBase, useSubmitClockRecord } from './useSubmitClockRecord';

interface PunchOptions {
  withAnswers?: boolean;
  cashTipAmount?: number;
}

/** Stores a punch of this moment, then what was given on the way to it. Only the punch can fail. */
export function usePunch(clockType: ClockType, base: PunchBase) {
  const record = useSubmitClockRecord(base);
  const { sendFollowUps } = useFollowUps();
  return {
    async punch(position?: Position, { withAnswers, cashTipAmount }: PunchOptions = {}) {
      const stored = await record.submit(clockType, Date.now(), position, cashTipAmount);
      await sendFollowUps(stored, { withAnswers });
    },
  };
}
