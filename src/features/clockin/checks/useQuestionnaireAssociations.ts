/*
 * Finds the questionnaire to show before a punch, and loads a location's questionnaires when the
 * store lacks them. Loaded associations and any answers awaiting a manager go into the store under
 * the location's id, and the hook reads them back from there. The type of the punch is turned into
 * an action, which selects the matching associations.
 */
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
  const action = findAction(clockType);
  // Without an action, as for breaks, no id is passed on, so nothing is loaded. Associations and
  // answers must both be in the store, or both are loaded again.
  const { reload, ...loading } = useLoadAssociations(action && businessId, !associations || !answers);
  const filter = (all: QuestionnaireAssociation[] = []) =>
    all.filter(({ cond }) => action && cond.includes(action));
  // Where several match, the first in the stored order is the one shown.
  const [first] = filter(associations);
  return {
    associationId: first?.associationId,
    questionnaireId: first?.questionnaireId,
    isOncePerDay: Boolean(first?.cond.includes('Frequency:OncePerDay')),
    /** Whether there is one. Where the questions didn't load, it asks once more, and takes them for none. */
    isDue: async () => filter(associations ?? (await reload())).length > 0,
    needsReview: answers?.needsReview,
    ...loading,
    reload,
  };
}

/** What a questionnaire comes before. Breaks have none. A transfer, which has no type, begins with clocking out. */
function findAction(clockType: ClockType = 'ShiftEnd') {
  if (clockType === 'ShiftBegin') return 'Action:ClockIn';
  return clockType === 'ShiftEnd' ? 'Action:ClockOut' : undefined;
}

function useLoadAssociations(businessId: string | undefined, isMissing: boolean) {
  const { api } = useAppContext();
  const dispatch = useStoreDispatch();
  const { workerId } = useClockStore().worker;
  const [hasFailed, setHasFailed] = useState(false);

  // The callback changes with the location or the worker, which makes the effect below load for
  // the new pair.
  const reload = useCallback(async () => {
    if (!businessId || !workerId) return undefined;
    setHasFailed(false);
    try {
      const load = () => loadQuestionnaireAssociations(api, businessId, workerId);
      const found = await shareRequest(api, `questionnaires of ${businessId}`, load);
      dispatch(addQuestionnaireAssociations({ businessId, entity: found.associations }));
      // With no survey to review, `list` is undefined and the empty action goes out instead.
      // Answers are thus dispatched after each successful load, not only when a manager is needed.
      const { answers: list, questionnaireId = '' } = found.surveyToReview ?? {};
      dispatch(
        list
          ? addQuestionnaireAnswers({ businessId, entity: { list, questionnaireId, needsReview: true } })
          : addQuestionnaireAnswersEmpty({ businessId }),
      );
      return found.associations;
    } catch {
      // The error ends here, so callers get undefined instead of a rejection. `isDue` then filters
      // an empty list and says that no questionnaire is due.
      setHasFailed(true);
      return undefined;
    }
  }, [api, businessId, workerId, dispatch]);

  // A failure changes none of the dependencies, so the effect doesn't retry in a loop. Another
  // attempt takes a call of `reload`.
  useEffect(() => {
    if (isMissing) reload();
  }, [isMissing, reload]);

  // An old failure no longer shows once the data is in the store, whoever loaded it.
  return {
    isLoading: isMissing && Boolean(businessId) && !hasFailed,
    hasFailed: isMissing && hasFailed,
    reload,
  };
}
