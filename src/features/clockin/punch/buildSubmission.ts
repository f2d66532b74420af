import { moment } from '../../../core/dates/moment';
import type { Questionnaire, QuestionnaireSubmission } from '../state/questionnaireRecords';

/** The chosen label of each question by its id, and when the worker saw and sent the questions, in milliseconds. */
export interface GivenAnswers {
  formValues: Record<string, string>;
  startTime: number;
  endTime: number;
}

/** The answers as the server takes them, in the order in which they were given. */
export function toSurveyAnswers(
  { questions = [] }: Partial<Questionnaire>,
  formValues: GivenAnswers['formValues'],
) {
  return Object.entries(formValues).map(([questionId, chosen]) => {
    const options = questions.find((question) => question.questionId === questionId)?.options;
    return { questionId, value: options?.find(({ label }) => label === chosen)?.questionOptionId ?? '' };
  });
}

export function buildSubmission(
  questionnaire: Partial<Questionnaire>,
  { formValues, startTime, endTime }: GivenAnswers,
  { associationId = '', workerId = '' },
): QuestionnaireSubmission {
  const end = moment(endTime);
  return {
    answers: toSurveyAnswers(questionnaire, formValues),
    complete: true,
    dayOfTheYear: end.dayOfYear(),
    endTime,
    questionnaireAssociationId: associationId,
    sequence: 0,
    startTime,
    version: questionnaire.version ?? 0,
    workerId,
    year: end.year(),
  };
}
