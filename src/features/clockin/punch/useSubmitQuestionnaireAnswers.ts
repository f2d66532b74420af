import { useAppContext } from '../../../core/session/AppContext';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { selectQuestionnaire, setQuestionnaireSubmission } from '../state/questionnaireSlice';
import { sendFollowUps } from './followUps';
import { useCallState } from './useCallState';

/** Sends the answers that wait for a punch when none follows them. A manager may allow one later: they don't go out again with it. */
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
