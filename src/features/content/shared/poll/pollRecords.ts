/** The types that can be answered here. The server knows more: their questions show with the options that they have. */
export enum PollQuestionType {
  Text = 'Text',
  SingleChoice = 'SingleChoice',
  MultipleChoice = 'MultipleChoice',
  StarRating = 'StarRating',
}

export interface PollOption {
  questionOptionId: string;
  value: string;
}

export interface PollAnswer {
  /** Empty for stars and texts. */
  pollQuestionOptionId: string;
  /** The text of the option, the number of stars, or what was written. */
  value: string | number;
}

export interface PollQuestion {
  questionId: string;
  questionText?: string;
  questionType: PollQuestionType;
  questionOrder?: number;
  options?: PollOption[] | null;
  /** The viewer's own. Also an empty list says that they have answered. */
  answers?: PollAnswer[] | null;
}

export interface Poll {
  pollId: string;
  anonymous?: boolean;
  showResults?: boolean;
  questions?: PollQuestion[] | null;
}

/** Whether the viewer has answered. A question that can't be answered may have no answers. */
export const hasAnswers = ({ questions }: Poll) =>
  questions?.some((question) => Array.isArray(question?.answers)) ?? false;

/** What all people have answered to one question. */
export interface PollQuestionResult {
  questionId: string;
  options?: { questionOptionId: string; count: number }[] | null;
  /** How many stars the question got on average. */
  result?: number;
}

/** Whose poll it is. */
export type PollOwnerType = 'Post' | 'TargetedAnnouncement';
