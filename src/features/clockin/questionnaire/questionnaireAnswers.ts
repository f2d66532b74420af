import type { Question, Questionnaire, QuestionnaireAnswer } from '../state/questionnaireRecords';

/** The chosen label of each question by its id, or the ticked ones. */
export type ChosenLabels = Record<string, string | string[]>;

const TAKES_SEVERAL: Record<Question['questionType'], boolean> = { Acknowledge: true, SingleChoice: false };

/** Whether several options can be ticked. */
export const takesSeveral = ({ questionType }: Question) => TAKES_SEVERAL[questionType];

/** Questions of other types only show their text. */
export const hasInput = (question: Question) =>
  takesSeveral(question) !== undefined && Boolean(question.options?.length);

/** The label of a stored answer. The server may name an option by its value or by its id. */
export function findAnswerLabel({ questionId, options }: Question, answers: QuestionnaireAnswer[] = []) {
  const answer = answers.find((one) => one.questionId === questionId);
  if (!answer) return undefined;
  return options?.find(({ value, questionOptionId }) => [value, questionOptionId].includes(answer.value))
    ?.label;
}

/** What is chosen at first: what the worker has answered before, else the defaults. */
export function chooseInitially(questions: Question[], answers?: QuestionnaireAnswer[]): ChosenLabels {
  return Object.fromEntries(
    questions.filter(hasInput).map((question) => {
      const byDefault = question.options.find(({ defaultAnswer }) => String(defaultAnswer) === 'true')?.label;
      const label = (answers ? findAnswerLabel(question, answers) : byDefault) ?? '';
      return [question.questionId, takesSeveral(question) ? [label].filter(Boolean) : label];
    }),
  );
}

export const isComplete = (chosen: ChosenLabels) =>
  Object.values(chosen).every((labels) => labels.length > 0);

/** Whether any chosen option calls for a manager. */
export function callsForManager({ questions = [] }: Partial<Questionnaire>, chosen: ChosenLabels) {
  return questions.some(({ questionId, options }) =>
    options?.some(
      ({ label, options: rules }) => rules?.cancelAction && [chosen[questionId]].flat().includes(label),
    ),
  );
}

/** One label for each question, as the server takes them: of several ticked ones the first. */
export function toFormValues(chosen: ChosenLabels) {
  return Object.fromEntries(Object.entries(chosen).map(([id, labels]) => [id, [labels].flat()[0] ?? '']));
}

/** The answers as they are kept for a review. */
export function toStoredAnswers(questions: Question[], formValues: Record<string, string>) {
  return Object.entries(formValues).map(([questionId, chosen]) => {
    const options = questions.find((question) => question.questionId === questionId)?.options;
    const option = options?.find(({ label }) => label === chosen);
    return { questionId, value: option?.value || option?.questionOptionId || '' };
  });
}
