import { useCallback, useEffect, useState } from 'react';
import { shareRequest } from '../../../core/rest/shareRequest';
import { useAppContext } from '../../../core/session/AppContext';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { useClockStore } from '../clocks/useClockStore';
import {
  addQuestionnaireAnswers,
  addQuestionnaireAnswersEmpty,
  addQuestionnaireAssociations,
  selectQuestionnaireAssociations,
} from '../state/questionnaireAssociationsSlice';
import type { QuestionnaireAssociation } from '../state/questionnaireRecords';
import { loadQuestionnaireAssociations } from './loadQuestionnaireAssociations';

/** The questionnaire that comes before a punch, if there is one. After a failure `reload` asks again. */
export function useQuestionnaireAssociations(businessId?: string, clockType?: ClockType) {
  const { entities, answersRecord } = useStoreSelector(selectQuestionnaireAssociations);
  const associations = entities[businessId ?? ''];
  const answers = answersRecord[businessId ?? ''];
  const isReady = Boolean(associations && answers);
  const loading = useLoadAssociations(businessId, !isReady);
  const [first] = filterAssociationsByClockType(associations ?? [], clockType);
  return {
    associationId: first?.associationId,
    questionnaireId: first?.questionnaireId,
    isOncePerDay: Boolean(first?.cond.includes('Frequency:OncePerDay')),
    isEmpty: !first,
    needsReview: answers?.needsReview,
    isReady,
    ...loading,
  };
}

/** Those that come before a punch of this type. A transfer, which has no type, begins with clocking out. */
export function filterAssociationsByClockType(
  associations: QuestionnaireAssociation[],
  clockType: ClockType = 'ShiftEnd',
) {
  if (clockType !== 'ShiftBegin' && clockType !== 'ShiftEnd') return [];
  const action = clockType === 'ShiftBegin' ? 'Action:ClockIn' : 'Action:ClockOut';
  return associations.filter(({ cond }) => cond.includes(action));
}

function useLoadAssociations(businessId: string | undefined, isMissing: boolean) {
  const { api } = useAppContext();
  const dispatch = useStoreDispatch();
  const { workerId } = useClockStore().worker;
  const [hasFailed, setHasFailed] = useState(false);

  const reload = useCallback(async () => {
    if (!businessId || !workerId) return;
    setHasFailed(false);
    try {
      const load = () => loadQuestionnaireAssociations(api, businessId, workerId);
      const found = await shareRequest(api, `questionnaires of ${businessId}`, load);
      dispatch(addQuestionnaireAssociations({ businessId, entity: found.associations }));
      const { answers: list, questionnaireId = '' } = found.surveyToReview ?? {};
      dispatch(
        list
          ? addQuestionnaireAnswers({ businessId, entity: { list, questionnaireId, needsReview: true } })
          : addQuestionnaireAnswersEmpty({ businessId }),
      );
    } catch {
      setHasFailed(true);
    }
  }, [api, businessId, workerId, dispatch]);

  useEffect(() => {
    if (isMissing) reload();
  }, [isMissing, reload]);

  return {
    isLoading: isMissing && Boolean(businessId) && !hasFailed,
    hasFailed: isMissing && hasFailed,
    reload,
  };
}
