import type { ClockRecord } from '../../timekeeping/shared/clockRecords';
import { useSubmitConsents } from './useSubmitConsents';
import { useSubmitQuestionnaireAnswers } from './useSubmitQuestionnaireAnswers';

/** The consents and answers that were given on the way to a punch, which go out after it. */
export function useFollowUps() {
  const consents = useSubmitConsents();
  const answers = useSubmitQuestionnaireAnswers();
  return {
    /** Never fails: the punch stands, whatever becomes of these. */
    async sendFollowUps([first]: ClockRecord[], { withAnswers = true } = {}) {
      const id = first?.clockInRecordId ?? null;
      await Promise.allSettled([consents.submit(id), withAnswers && answers.submit(id)]);
    },
  };
}
