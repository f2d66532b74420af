import { removeTags } from '../../../../ui/text/stripTags';
import { EMPTY_EDITOR_HTML } from '../editor/editorProps';
import { type Poll, type PollAnswer, type PollQuestion, PollQuestionType } from './pollRecords';

/** What a question's control holds: the id of an option or a list of them, a number of stars, or HTML. */
export type PollValue = string | number | string[];

/** In the order of the poll's questions: as a field's name, an id with a dot would mean something else. */
export interface PollFields {
  values: PollValue[];
}

/** What the controls show: what the viewer has answered, or nothing yet. */
export const readPollFields = ({ questions }: Pick<Poll, 'questions'>): PollFields => ({
  values: (questions ?? []).map(readValue),
});

function readValue({ questionType, answers }: PollQuestion): PollValue {
  const first = answers?.[0];
  switch (questionType) {
    case PollQuestionType.MultipleChoice:
      return answers?.map(({ pollQuestionOptionId }) => pollQuestionOptionId) ?? [];
    case PollQuestionType.StarRating:
      return Number(first?.value ?? 0);
    case PollQuestionType.Text:
      return first?.value ?? EMPTY_EDITOR_HTML;
    default:
      return first?.pollQuestionOptionId ?? '';
  }
}

/** Whether a question has what it needs. Of several options one may choose none. Some questions have nothing to choose. */
export function isAnswered({ questionType, options }: PollQuestion, value: PollValue) {
  switch (questionType) {
    case PollQuestionType.StarRating:
      return value !== 0;
    case PollQuestionType.Text:
      return removeTags(String(value)).trim() !== '';
    case PollQuestionType.SingleChoice:
      return value !== '' || !options?.length;
    default:
      return true;
  }
}

/** The answers to one question as the server keeps them. */
export function writePollAnswers({ questionType, options }: PollQuestion, value: PollValue): PollAnswer[] {
  if (questionType === PollQuestionType.StarRating || questionType === PollQuestionType.Text) {
    return [{ pollQuestionOptionId: '', value: value as string | number }];
  }
  const chosen = [value].flat().filter((id) => id !== '');
  return chosen.map((id) => ({
    pollQuestionOptionId: String(id),
    value: options?.find(({ questionOptionId }) => questionOptionId === id)?.value ?? '',
  }));
}
