/*
 * Shows one survey twice: first as a form to fill in, then with the results of a single worker's
 * answers.
 */
import { PollForm } from '../../../src/features/content/shared/poll/PollForm';
import type { Poll } from '../../../src/features/content/shared/poll/pollRecords';
import { describePoll } from '../../features/feed/pollHandlers';
import { OVEN_SURVEY } from '../../features/messenger/announcements';

const answers = [
  { pollQuestionId: 'oven-heat', pollQuestionOptionId: 'oven-heat-1', value: 'Evenly' },
  { pollQuestionId: 'oven-stars', pollQuestionOptionId: '', value: '4' },
  { pollQuestionId: 'oven-note', pollQuestionOptionId: '', value: '<p>Great</p>' },
];
/**
 * Computed once, when the module loads. The last argument equals the `workerId` of the only
 * response, so the poll is described to the person who answered it.
 */
const answered = describePoll(OVEN_SURVEY, [{ pollId: 'poll-oven', workerId: 'me', answers }], 'me');

/**
 * Both forms get their poll as a prop, so a fetch may resolve to nothing.
 */
const nobodyKnows = async () => undefined;

export const exhibits = {
  PollForm: () => (
    <>
      <PollForm questionNumber poll={OVEN_SURVEY as Poll} fetchPoll={nobodyKnows} />
      <PollForm showResults poll={answered as unknown as Poll} fetchPoll={nobodyKnows} />
    </>
  ),
};
