import { useAppContext } from '../../../core/session/AppContext';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { selectQuestionnaire, setQuestionnaireSubmission } from '../state/questionnaireSlice';
import { sendFollowUps } from './followUps';
import { useCallState } from './useCallState';

/** Sends answers that call for a manager, without a punch. They don't go out again when the manager allows one. */
export function useSubmitQuestionnaireAnswers() {
  const { quietApi } = useAppContext();
  const dispatch = useStoreDispatch();
  const { submission } = useStoreSelector(selectQuestionnaire);
  const call = useCallState(async () => {
    const latest = selectQuestionnaire(dispatch((_, getState) => getState())).submission;
    await sendFollowUps(quietApi, { consents: [], survey: latest?.record }, null);
    dispatch(setQuestionnaireSubmission(null));
  });
  return { ...call, isInvalid: submission?.isInvalid };
}
