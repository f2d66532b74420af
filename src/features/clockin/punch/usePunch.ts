import type { ClockType } from '../../timekeeping/shared/clockRecords';
import type { Position } from '../api/clockinCalls';
import { type PunchBase, useSubmitClockRecord } from './useSubmitClockRecord';
import { useSubmitConsents } from './useSubmitConsents';
import { useSubmitQuestionnaireAnswers } from './useSubmitQuestionnaireAnswers';

/**
 * Stores a punch of this moment, then the consents and answers that were given on the way to it. Only the punch can fail:
 * it stands, whatever becomes of the others.
 */
export function usePunch(clockType: ClockType, base: PunchBase) {
  const record = useSubmitClockRecord(base);
  const consents = useSubmitConsents();
  const answers = useSubmitQuestionnaireAnswers();
  return {
    /** Something was given that only waits for the punch. */
    isPrepared: consents.isActive || answers.isActive,
    async punch(position?: Position, { withAnswers = true } = {}) {
      const [stored] = await record.submit(clockType, Date.now(), position);
      const id = stored?.clockInRecordId ?? null;
      await Promise.allSettled([consents.submit(id), withAnswers && answers.submit(id)]);
    },
  };
}
