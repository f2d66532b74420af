import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { useQuestionRoute } from '../questions/useQuestionRoute';
import { QuestionnaireForm } from './QuestionnaireForm';
import { QuestionnaireGate } from './QuestionnaireGate';

/** The questions that a location has before a punch. */
export function QuestionnaireScreen({ clockType }: { clockType?: ClockType }) {
  const { questionnaireId } = useQuestionRoute(clockType).questionnaire;
  return (
    <QuestionnaireGate id={questionnaireId}>
      <QuestionnaireForm clockType={clockType} />
    </QuestionnaireGate>
  );
}
