/*
 * Draws the questionnaire that is in the store as a form and holds what is chosen until it is
 * submitted. The choices begin with earlier answers or with the defaults, and each change is
 * merged into one record by question id. That record decides whether the submit bar can be
 * pressed, and it is what `submit` receives.
 */
import { useState } from 'react';
import { useStoreSelector } from '../../../core/store/hooks';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { Divider } from '../parts/Divider';
import { SubmitBar } from '../parts/SubmitBar';
import { QuestionBody } from '../questions/questionLayout';
import { useChoices } from '../questions/useChoices';
import { useQuestionnaireAnswers } from '../questions/useQuestionData';
import { useQuestionRoute } from '../questions/useQuestionRoute';
import { selectQuestionnaire } from '../state/questionnaireSlice';
import { ConfirmationTextDialog } from './ConfirmationTextDialog';
import { QuestionInput } from './QuestionInput';
import { QuestionList } from './QuestionList';
import { QuestionnaireHeader } from './QuestionnaireHeader';
import { chooseInitially, isComplete } from './questionnaireAnswers';
import { useSubmitQuestionnaire } from './useSubmitQuestionnaire';

/** A loaded questionnaire to answer. */
export function QuestionnaireForm({ clockType }: { clockType?: ClockType }) {
  const {
    name,
    description,
    questionnaireId,
    questions = [],
  } = useStoreSelector(selectQuestionnaire).questionnaire;
  const answers = useQuestionnaireAnswers(useQuestionRoute(clockType).businessId);
  // Answers are kept by location, so they count only if they belong to this very questionnaire.
  // Otherwise `undefined` is passed on, which lets the defaults apply; an empty list would leave
  // the questions blank instead.
  const hasAnswers = answers.questionnaireId === questionnaireId;
  // `useChoices` takes its initial value on the first render only, so the questionnaire has to be
  // in the store before this component mounts.
  const [chosen, choose] = useChoices(chooseInitially(questions, hasAnswers ? answers.list : undefined));
  const [dialog, setDialog] = useState({ open: false, message: '' });
  const { submit, isLoading } = useSubmitQuestionnaire(clockType);
  return (
    <>
      <QuestionnaireHeader title={name} subtitle={description} />
      <Divider />
      <QuestionBody>
        <QuestionList questions={questions}>
          {(question) => (
            <QuestionInput
              question={question}
              value={chosen[question.questionId]}
              onChange={(value) => choose({ [question.questionId]: value })}
              setMessage={(message) => setDialog({ open: true, message })}
            />
          )}
        </QuestionList>
      </QuestionBody>
      <ConfirmationTextDialog {...dialog} onClose={() => setDialog({ ...dialog, open: false })} />
      <SubmitBar loading={isLoading} disabled={!isComplete(chosen)} onClick={() => submit(chosen)} />
    </>
  );
}
