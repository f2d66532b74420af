import { PollQuestionType } from '../../../feed/shared/poll/pollRecords';

/** A question while it is being written. */
export interface QuestionFields {
  questionText: string;
  questionType: PollQuestionType;
  /** They stay when another type has no use for them. */
  options: { value: string }[];
}

/** The part of a composer's form that holds a survey. */
export interface SurveyFields {
  poll: { questions: QuestionFields[] };
}

export const isFilled = (text: string) => text.trim() !== '';

export const createQuestion = (): QuestionFields => ({
  questionText: '',
  questionType: PollQuestionType.SingleChoice,
  options: [{ value: '' }, { value: '' }],
});

/** Questions and options with their places, as the server takes them. */
export function numberQuestions(questions: QuestionFields[]) {
  return questions.map((question, index) => ({
    ...question,
    questionOrder: index + 1,
    options: question.options.map((option, optionIndex) => ({ ...option, optionOrder: optionIndex + 1 })),
  }));
}
