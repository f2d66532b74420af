import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { Reopened } from '../../../../../dev/api/Reopened';
import { renderInApp } from '../../../../../dev/api/renderInApp';
import { tap } from '../../../../../dev/api/tap';
import { PollForm } from './PollForm';
import { type PollQuestion, PollQuestionType } from './pollRecords';

const nobodyKnows = async () => undefined;

test('each answer goes to its question, also after a look elsewhere; one that can’t be answered keeps nobody from it', async () => {
  const poll = {
    pollId: 'poll',
    questions: [
      { questionId: 'shift.note', questionText: 'Why?', questionType: PollQuestionType.Text },
      { questionId: 'degrees', questionText: 'How hot?', questionType: 'Numeric' as PollQuestionType },
      { questionId: '7', questionText: 'How was it?', questionType: PollQuestionType.StarRating },
    ],
  };
  const { api, screen } = await renderInApp(
    <Reopened>
      <PollForm poll={poll} fetchPoll={nobodyKnows} />
    </Reopened>,
  );
  await userEvent.type(screen.getByRole('textbox'), 'Rain');
  await tap(screen.getByRole('radio', { name: '4/5' }));
  await tap(screen.getByRole('button', { name: 'Reopen' }));
  await tap(screen.getByRole('button', { name: 'Submit' }));
  await expect.element(screen.getByText('Response sent')).toBeVisible();
  const [sent] = api.records.pollAnswers.slice(-1);
  expect(sent?.answers).toMatchObject([
    { pollQuestionId: 'shift.note', value: expect.stringContaining('Rain') },
    { pollQuestionId: '7', value: 4 },
  ]);
});

test('a missing answer is asked for, and what was chosen and not sent gives way to answers from another device', async () => {
  const question = {
    questionId: 'heat',
    questionText: 'How does it heat?',
    questionType: PollQuestionType.SingleChoice,
    options: ['Evenly', 'Badly'].map((value) => ({ questionOptionId: value, value })),
  };
  const answered = { ...question, answers: [{ pollQuestionOptionId: 'Badly', value: 'Badly' }] };
  const open = async (shown: PollQuestion) =>
    (await renderInApp(<PollForm poll={{ pollId: 'oven', questions: [shown] }} fetchPoll={nobodyKnows} />))
      .screen;
  const screen = await open(question);
  await tap(screen.getByRole('button', { name: 'Submit' }));
  const missing = screen.getByRole('group', { name: 'How does it heat?' });
  await expect.element(missing).toHaveAccessibleDescription('This field is required.');
  await tap(screen.getByRole('radio', { name: 'Evenly' }));
  await screen.unmount();
  const { getByRole } = await open(answered);
  await expect.element(getByRole('radio', { name: 'Badly' })).toBeChecked();
});
