import { readRecords } from '../../../../core/rest/readRecords';
import type { Poll } from './pollRecords';

/** A poll from outside, without what is null in its lists. A missing list stays missing: an empty one of answers means something. */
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
