import { readRecords } from '../../../../core/rest/readRecords';
import type { Poll } from './pollRecords';

/** A poll from outside, without the nulls in its lists. A missing list of answers stays missing: see `hasAnswers`. */
export const readPoll = (poll?: Poll | null): Poll | null =>
  poll
    ? {
        ...poll,
        questions: readRecords(poll.questions).map((question) => ({
          ...question,
          options: question.options && readRecords(question.options),
          answers: question.answers && readRecords(question.answers),
        })),
      }
    : null;
