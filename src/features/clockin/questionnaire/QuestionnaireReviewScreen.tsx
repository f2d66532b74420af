/*
 * Lists the stored answers of a location by their labels and ends in one of two ways, which the
 * route state decides. With `fromWarning` it is a mere look back, under the questionnaire's own
 * name and with a single button to return. Without it, the answers can be cancelled or sent. The
 * questionnaire is looked up by the id that was stored with the answers, so that questions and
 * answers match.
 */
import { useNavigate } from 'react-router';
import { useTexts } from '../../../i18n/useTexts';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { ClockInRoute } from '../confirmation/ClockInRoute';
import { ActionButton } from '../parts/ActionButton';
import { ActionPair } from '../parts/ActionPair';
import { BottomActionBar } from '../parts/BottomActionBar';
import { Divider } from '../parts/Divider';
import { usePunchContext } from '../punch/PunchProvider';
import { useSubmitQuestionnaireAnswers } from '../punch/useSubmitQuestionnaireAnswers';
import { QuestionBody } from '../questions/questionLayout';
import { useQuestionnaireAnswers } from '../questions/useQuestionData';
import { useQuestionnaire } from '../questions/useQuestionnaire';
import { useQuestionRoute } from '../questions/useQuestionRoute';
import { QuestionList } from './QuestionList';
import { QuestionnaireGate } from './QuestionnaireGate';
import { QuestionnaireHeader } from './QuestionnaireHeader';
import { findAnswerLabel } from './questionnaireAnswers';

/** The given answers: to check before they go out, or to look at once more. */
export function QuestionnaireReviewScreen({ clockType }: { clockType?: ClockType }) {
  const { t } = useTexts('clockIn');
  const { businessId, state, questionnaire: association } = useQuestionRoute(clockType);
  const { list, questionnaireId } = useQuestionnaireAnswers(businessId);
  // The gate below asks for the same id. Until that questionnaire is in the store these fields are
  // undefined, and the gate shows something else in place of the list.
  const { name, description, questions } = useQuestionnaire(questionnaireId);
  const onceNotice = association.isOncePerDay ? t('questionnaire-review-subtitle') : undefined;
  return (
    <QuestionnaireGate id={questionnaireId}>
      {state.fromWarning ? (
        <QuestionnaireHeader title={name} subtitle={description} />
      ) : (
        <QuestionnaireHeader title={t('questionnaire-review-title')} subtitle={onceNotice} />
      )}
      <Divider />
      <QuestionBody>
        <QuestionList questions={questions}>
          {(question) => <span>{findAnswerLabel(question, list)}</span>}
        </QuestionList>
      </QuestionBody>
      <BottomActionBar>
        {state.fromWarning ? <BackButton /> : <SendButtons clockType={clockType} />}
      </BottomActionBar>
    </QuestionnaireGate>
  );
}

function BackButton() {
  const { t } = useTexts('clockIn');
  const navigate = useNavigate();
  // One step back in the history returns to the entry that opened this screen, while `goTo` would
  // put a further entry on top.
  return <ActionButton onClick={() => navigate(-1)}>{t('button-label-back')}</ActionButton>;
}

function SendButtons({ clockType }: { clockType?: ClockType }) {
  const { t } = useTexts('clockIn');
  const navigate = useNavigate();
  const { goTo } = useQuestionRoute(clockType);
  const { answer } = usePunchContext();
  const { submit: post, isInvalid, isLoading } = useSubmitQuestionnaireAnswers();

  // Answers that are not invalid aren't posted here, as `answer` goes on to the punch. Invalid
  // ones are posted first, and the warning opens only once that has succeeded: if `post` rejects,
  // the worker stays on the review. The flag `fromQuestionnaire` lets a manager go from the
  // warning straight to the punch.
  async function submit() {
    if (!isInvalid) return answer();
    await post();
    return goTo(ClockInRoute.QuestionnaireWarning, { fromQuestionnaire: true });
  }

  return (
    <ActionPair>
      <ActionButton variant="outlined" disabled={isLoading} onClick={() => navigate(-1)}>
        {t('button-label-cancel')}
      </ActionButton>
      <ActionButton loading={isLoading} onClick={submit}>
        {t('button-label-submit')}
      </ActionButton>
    </ActionPair>
  );
}
