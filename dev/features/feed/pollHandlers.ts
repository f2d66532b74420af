/*
 * Collects poll answers, counts them per question, and joins them to the polls that posts carry.
 * The handlers work on the answer list of the shared records, and describePoll reads the same kind
 * of list, so a submitted answer can show up both in the results and in its author's own view.
 * Storing a poll is separate: it only adds ids, to which later answers refer.
 */
import { HttpResponse } from 'msw';
import { type HandlerSet, rest } from '../../api/rest';

export interface PollAnswer {
  pollId: string;
  workerId: string;
  answers: { pollQuestionId: string; pollQuestionOptionId: string; value: string }[];
}

/** The polls of posts and announcements. They keep what people have answered. */
export const pollHandlers: HandlerSet = ({ pollAnswers }) => [
  rest.post<{ record: PollAnswer }>('polls/survey', async ({ request }) => {
    // The list is changed in place, because others hold the same array.
    pollAnswers.push((await request.json()).record);
    return HttpResponse.json({});
  }),
  rest.get('polls/:id/results', ({ params }) => {
    // The answers of all people are flattened into one list, so the counts below no longer know
    // who gave which.
    const given = pollAnswers.filter(({ pollId }) => pollId === params.id).flatMap(({ answers }) => answers);
    const questionIds = new Set(given.map(({ pollQuestionId }) => pollQuestionId));
    return HttpResponse.json({
      records: [...questionIds].map((questionId) => {
        // The result is the mean of the values: "4" and "5" give 4.5. Text such as "Evenly"
        // becomes NaN, and "|| null" turns that into null, as it does a mean of 0.
        const answers = given.filter(({ pollQuestionId }) => pollQuestionId === questionId);
        const optionIds = answers.map(({ pollQuestionOptionId }) => pollQuestionOptionId);
        return {
          questionId,
          options: [...new Set(optionIds)].map((questionOptionId) => ({
            questionOptionId,
            count: optionIds.filter((id) => id === questionOptionId).length,
          })),
          result: answers.reduce((sum, { value }) => sum + Number(value), 0) / answers.length || null,
        };
      }),
    });
  }),
  rest.get('polls/:id/export', () =>
    HttpResponse.text('Question,Answer,Count\nHow does it heat?,Evenly,3\n'),
  ),
];

export interface StoredPoll {
  pollId: string;
  questions: { questionId: string; [field: string]: unknown }[];
  [field: string]: unknown;
}

export interface SentPoll {
  questions: { options?: object[] }[];
}

/** A new poll, with the ids that the server gives it. */
export function storePoll(poll: SentPoll): StoredPoll {
  // The new ids follow the spread, so they win over ids that a composer sends along. A question
  // without options keeps options undefined.
  const questions = poll.questions.map((question) => ({
    ...question,
    questionId: crypto.randomUUID(),
    options: question.options?.map((option) => ({ ...option, questionOptionId: crypto.randomUUID() })),
  }));
  return { ...poll, pollId: crypto.randomUUID(), questions };
}

/** The poll as this person gets it: with their own answers, once they have given them. */
export function describePoll(poll: StoredPoll, pollAnswers: PollAnswer[], memberId: string) {
  const own = pollAnswers.find(({ pollId, workerId }) => pollId === poll.pollId && workerId === memberId);
  // No answers key is added here, which is how a poll still open to this person differs from an
  // answered one.
  if (!own) return poll;
  const questions = poll.questions.map((question) => ({
    ...question,
    answers: own.answers.filter(({ pollQuestionId }) => pollQuestionId === question.questionId),
  }));
  return { ...poll, questions };
}

export const createPollAnswers = (): PollAnswer[] => [
  {
    pollId: 'poll-oven',
    workerId: 'member-3',
    answers: [
      { pollQuestionId: 'oven-heat', pollQuestionOptionId: 'oven-heat-1', value: 'Evenly' },
      { pollQuestionId: 'oven-bakes', pollQuestionOptionId: 'oven-bakes-1', value: 'Rye' },
      { pollQuestionId: 'oven-stars', pollQuestionOptionId: '', value: '4' },
    ],
  },
];
