import { useAppContext } from '../../../core/session/AppContext';
import { useStoreSelector } from '../../../core/store/hooks';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { postSurveys } from '../api/clockinCalls';
import { filterAssociationsByClockType } from '../checks/useQuestionnaireAssociations';
import { selectClocks } from '../state/clocksSlice';
import { selectQuestionnaireAssociations } from '../state/questionnaireAssociationsSlice';
import { selectQuestionnaire } from '../state/questionnaireSlice';
import { buildSubmission, type GivenAnswers } from './buildSubmission';
import { useCallState } from './useCallState';

/**
 * Sends answers after which no punch follows: those that wait for it in the store, or the given ones. Only the latter need
 * the location and the type of the punch.
 */
export function useSubmitQuestionnaireAnswers(businessId?: string, clockType?: ClockType) {
  const { quietApi } = useAppContext();
  const { questionnaire, submission } = useStoreSelector(selectQuestionnaire);
  const { entities } = useStoreSelector(selectQuestionnaireAssociations);
  const { workerId } = useStoreSelector(selectClocks).worker;
  const call = useCallState(async (direct?: GivenAnswers) => {
    const [association] = filterAssociationsByClockType(entities[businessId ?? ''] ?? [], clockType);
    const record = direct
      ? buildSubmission(questionnaire, direct, { associationId: association?.associationId, workerId })
      : submission?.record;
    if (record) await postSurveys(quietApi, [{ ...record, associableId: null }]);
  });
  return { ...call, isInvalid: submission?.isInvalid };
}
