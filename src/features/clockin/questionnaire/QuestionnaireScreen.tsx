import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { usePunchContext } from '../punch/PunchProvider';
import { useQuestionRoute } from '../questions/useQuestionRoute';
import { QuestionnaireForm } from './QuestionnaireForm';
import { QuestionnaireGate } from './QuestionnaireGate';

/** The questions that a location has before a punch. */
export function QuestionnaireScreen({ clockType }: { clockType?: ClockType }) {
  const { questionnaireId } = useQuestionRoute(clockType).questionnaire;
  const { answer } = usePunchContext();
  // The location may still name a questionnaire that is gone: whoever is on the clock must be able to leave.
  const goOnWithout = clockType === 'ShiftBegin' ? undefined : () => answer();
  return (
    <QuestionnaireGate id={questionnaireId} goOnWithout={goOnWithout}>
      <QuestionnaireForm clockType={clockType} />
    </QuestionnaireGate>
  );
}
