/*
 * Turns the chosen labels into two entries in the store and then picks the next step. One entry is
 * the submission, with its times and ids; the other is the list of option values that the form and
 * the review read for this location. Both are written before anything else happens, because
 * neither `post` nor `answer` is handed the answers.
 */
import { useState } from 'react';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { ClockInRoute } from '../confirmation/ClockInRoute';
import { buildSubmission } from '../punch/buildSubmission';
import { usePunchContext } from '../punch/PunchProvider';
import { useSubmitQuestionnaireAnswers } from '../punch/useSubmitQuestionnaireAnswers';
import { useQuestionRoute } from '../questions/useQuestionRoute';
import { selectClocks } from '../state/clocksSlice';
import { addQuestionnaireAnswers } from '../state/questionnaireAssociationsSlice';
import { selectQuestionnaire, setQuestionnaireSubmission } from '../state/questionnaireSlice';
import { type ChosenLabels, callsForManager, toFormValues, toStoredAnswers } from './questionnaireAnswers';

/**
 * Takes the worker on from their answers: to a review where the questionnaire has one, else to the punch, with which
 * the answers go out. Those that call for a manager go out alone, and no punch follows.
 */
export function useSubmitQuestionnaire(clockType?: ClockType) {
  // React calls `Date.now` on the first render only, so the start time stays put however often the
  // form is drawn again.
  const [startTime] = useState(Date.now);
  const dispatch = useStoreDispatch();
  const { questionnaire } = useStoreSelector(selectQuestionnaire);
  const { workerId } = useStoreSelector(selectClocks).worker;
  const { businessId = '', questionnaire: association, goTo } = useQuestionRoute(clockType);
  const { answer } = usePunchContext();
  const { submit: post, isLoading } = useSubmitQuestionnaireAnswers();

  async function submit(chosen: ChosenLabels) {
    const { questions = [], questionnaireId = '', options } = questionnaire;
    const given = { formValues: toFormValues(chosen), startTime, endTime: Date.now() };
    // Only at the start of a shift can answers hold up the punch. With another `clockType` the
    // same ticks are kept as not invalid.
    const cancels = clockType === 'ShiftBegin' && callsForManager(questionnaire, chosen);
    const { associationId } = association;
    const record = buildSubmission(questionnaire, given, { associationId, workerId });
    dispatch(setQuestionnaireSubmission({ record, isInvalid: cancels }));
    const list = toStoredAnswers(questions, given.formValues);
    dispatch(addQuestionnaireAnswers({ businessId, entity: { list, questionnaireId } }));
    // This comes before the look at `cancels`, as the review makes the choice between punch and
    // warning itself when its answers are sent.
    if (options?.showSummary) return goTo(ClockInRoute.QuestionnaireReview);
    if (!cancels) return answer();
    await post();
    return goTo(ClockInRoute.QuestionnaireWarning, { fromQuestionnaire: true });
  }

  return { submit, isLoading };
}
