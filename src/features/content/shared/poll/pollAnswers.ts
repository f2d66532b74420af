import { removeTags } from '../../../../ui/text/stripTags';
import { EMPTY_EDITOR_HTML } from '../editor/editorProps';
import type { Poll, PollAnswer, PollOption, PollQuestion, PollQuestionType } from './pollRecords';

/** What a question's control holds: the id of an option or a list of them, a number of stars, or HTML. */
export type PollValue = string | number | string[];

/** In the order of the poll's questions: as a field's name, an id with a dot would mean something else. */
export interface PollFields {
  values: PollValue[];
}

interface AnswerKind {
  /** What the control shows: what the viewer has answered, or nothing yet. */
  read: (answers: PollAnswer[]) => PollValue;
  /** Whether a question has what it needs. */
  isComplete: (value: PollValue, options: PollOption[]) => boolean;
  /** The answers as the server keeps them. */
  write: (value: PollValue, options: PollOption[]) => PollAnswer[];
}

const writeValue = (value: PollValue): PollAnswer[] => [
  { pollQuestionOptionId: '', value: value as string | number },
];

const writeChoice = (value: PollValue, options: PollOption[]): PollAnswer[] => {
  const chosen = [value].flat().filter((id) => id !== '');
  return chosen.map((id) => ({
    pollQuestionOptionId: String(id),
    value: options.find(({ questionOptionId }) => questionOptionId === id)?.value ?? '',
  }));
};

/** A choice that nobody has to make. */
const CHOICE: AnswerKind = {
  read: ([first]) => first?.pollQuestionOptionId ?? '',
  isComplete: () => true,
  write: writeChoice,
};

const KINDS: Record<PollQuestionType, AnswerKind> = {
  // Some questions have nothing to choose.
  SingleChoice: { ...CHOICE, isComplete: (value, options) => value !== '' || !options.length },
  MultipleChoice: {
    ...CHOICE,
    read: (answers) => answers.map(({ pollQuestionOptionId }) => pollQuestionOptionId),
  },
  StarRating: {
    read: ([first]) => Number(first?.value ?? 0),
    isComplete: (value) => value !== 0,
    write: writeValue,
  },
  Text: {
    read: ([first]) => first?.value ?? EMPTY_EDITOR_HTML,
    isComplete: (value) => removeTags(String(value)).trim() !== '',
    write: writeValue,
  },
};

/** The server knows more types than we do. */
const findKind = ({ questionType }: PollQuestion): AnswerKind => KINDS[questionType] ?? CHOICE;

export const readPollFields = ({ questions }: Pick<Poll, 'questions'>): PollFields => ({
  values: (questions ?? []).map((question) => findKind(question).read(question.answers ?? [])),
});

export const isAnswered = (question: PollQuestion, value: PollValue) =>
  findKind(question).isComplete(value, question.options ?? []);

export const writePollAnswers = (question: PollQuestion, value: PollValue) =>
  findKind(question).write(value, question.options ?? []);
