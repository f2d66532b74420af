import { PollQuestionType } from '../../../content/shared/poll/pollRecords';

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
  anonymous: boolean;
  showResults: boolean;
}

export const isFilled = (text: string) => text.trim() !== '';

export const createQuestion = (): QuestionFields => ({
  questionText: '',
  questionType: PollQuestionType.SingleChoice,
  options: [{ value: '' }, { value: '' }],
});

/** With one question to fill in. */
export const createSurvey = (): SurveyFields => ({
  poll: { questions: [createQuestion()] },
  anonymous: false,
  showResults: false,
});

/** The survey as the server takes it. Its questions are its message, too. */
export const writeSurveyFields = ({ poll, anonymous, showResults }: SurveyFields) => ({
  message: poll.questions.map(({ questionText }) => ` ${questionText}`).join(''),
  poll: { questions: numberQuestions(poll.questions), anonymous, showResults },
});

/** Questions and options with their places. */
function numberQuestions(questions: QuestionFields[]) {
  return questions.map((question, index) => ({
    ...question,
    questionOrder: index + 1,
    options: question.options.map((option, optionIndex) => ({ ...option, optionOrder: optionIndex + 1 })),
  }));
}
